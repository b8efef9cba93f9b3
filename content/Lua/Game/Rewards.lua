-- Rewards as panels show them, and as the game and its messages write them.

-- Kinds of rewards; prices have them too.
RMB, GOLD, ITEM, ACTOR = 1, 2, 10, 11

-- Shows a reward in a slot and returns its name.
function show_award(slot, reward)
  return slot:Get('NCommonObject'):ShowReward(reward.AwardType, reward.AwardId, reward.AwardCount)
end

-- Shows up to as many rewards as there are slots.
function show_awards(slot, rewards, most)
  for i = 0, most - 1 do
    local node = slot(i)
    node:SetActive(i < rewards.Count)
    if i < rewards.Count then show_award(node, rewards[i]) end
  end
end

local GOT = 8

local NEWCOMERS = { UIGetNewActor = true, UIGetNewActorSkin = true, UIGetNewShenShou = true }

-- Celebrates what the player got, if it is anything and the player is still there to see it. Who is new is met before.
function show_rewards(rewards)
  start(function()
    while NContainerLobby.Instance and NEWCOMERS[NContainerLobby.Instance:TopViewName()] do wait(0.2) end
    local lobby = NContainerLobby.Instance
    if lobby and rewards.Count > 0 then lobby:OpenRewardInfo(rewards, GOT, function() end) end
  end)
end

-- Rewards of a script as the game's list.
function reward_list(rewards)
  local list = RewardList.New()
  for _, reward in ipairs(rewards) do
    local item = NRewardItemData.New()
    item.AwardType, item.AwardId, item.AwardCount = reward.AwardType, reward.AwardId, reward.AwardCount
    list:Add(item)
  end
  return list
end

-- Rewards of a message as scripts use them.
function awards_of(items)
  local list = {}
  for i, item in each(items) do
    list[i + 1] = { AwardType = item.AwardType:ToInt(), AwardId = item.StuffItemId, AwardCount = item.StuffItemCount }
  end
  return list
end

-- A reward of a decoded reply, and a list of them.
function told_award(reward) return { AwardType = reward.type, AwardId = reward.id or 0, AwardCount = reward.count } end

function told_awards(rewards)
  local list = {}
  for i, reward in ipairs(rewards or {}) do list[i] = told_award(reward) end
  return list
end
