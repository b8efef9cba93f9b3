-- What the game's buttons open. A feature that this build doesn't have says so.

local function absent()
  tip 'ErrorCode_9000'
end

for name in ([[
  OpenHeroFinderPanel OpenCodeplexPanel OpenStormLandPanel
  OpenIntegralActivityPanel OpenReservePanel OpenReserve2Panel OpenReserve3Panel
]]):gmatch '%S+' do
  _G[name] = absent
end

function GotoAutoJunging() NContainerLobby.Instance:OpenJunglingMap() end

local LINE_TIME = 3
local grown = {}

-- A hero who is new or has another star strengthens those who are bound to him. The line would cover gifts, so it waits
-- until they are put away; of several, one follows the other.
function OpenInspireActivatePanel(hero)
  local names = {}
  for _, bond in each(NGlobal.SysInspireList:GetCanInspires(hero)) do names[#names + 1] = hero_name(bond.HeroId) end
  grown[#grown + 1] = { hero_name(hero), listed(names) }
  if #grown > 1 then return end

  start(function()
    while grown[1] do
      repeat wait(0.5) until NContainerLobby.Instance and not NContainerLobby.Instance.TellsResult
      tip('bond_grown', unpack(grown[1]))
      wait(LINE_TIME)
      table.remove(grown, 1)
    end
  end)
end

function OpenVipPanel() NContainerLobby.Instance:OverLayerView('UILuaVIPPanel') end
OpenVipPanelByLobby, GotoLifeLong = OpenVipPanel, OpenVipPanel
function OpenUIGrowingFundsPanel() NContainerLobby.Instance:ReplaceView('UIGrowingFundsPanel') end
function OpenWishingWellPanel() NContainerLobby.Instance:ReplaceView('UILuaWishingWell') end
function OpenWishingBoxPanel() NContainerLobby.Instance:ReplaceView('UILuaWishingPanel') end

-- Somebody has told of a wish in the chat.
function OpenWish(player)
  Given.UILuaWishingPanel = player
  OpenWishingBoxPanel()
end

function OpenTimerGetSupperHero() NContainerLobby.Instance:ReplaceView('UITimerGetHero') end
function OpenTimerGetSupperHero2() NContainerLobby.Instance:ReplaceView('UITimerGetHero2') end

local ARENA_RANKING = 3

-- From the arena's page it begins with the arena's own ranking.
function OpenRankPanel(kind)
  local lobby, ranking = NContainerLobby.Instance, NIntent.Create()
  ranking:Push('RankType', lobby:TopViewName() == 'UIPVPPanel' and ARENA_RANKING or kind)
  lobby:ReplaceView('UILuaRankingList', ranking)
end

function OpenVipWelfarePanel() NContainerLobby.Instance:ReplaceView('UILuaVipWelfare') end
function OpenLimitRibbonPackagePanel()
  NGlobal.MGame.RibbonPackage:ShowLimited()
  NContainerLobby.Instance:OverLayerView('UIRibbonPanel')
end

function OpenHeroRibbon() NContainerLobby.Instance:ReplaceView('UIHeroRibbonPanel') end
function OpenRibbonPreviewPanel(hero) over('UIRibbonPreviewPanel', { hero = NManagerGame.BaseActorId(hero) }) end

-- A hero in the team picker whom the player doesn't have yet.
function RequestRibbonPackageEx(offer) OpenRibbonPreviewPanel(NGlobal.NDataPushHeroToMallList[offer].HeroID) end

function OpenFirstPurchases() NContainerLobby.Instance:ReplaceView('UIFirstPurchases') end
function OpenAddUpPurchasesGetHero() NContainerLobby.Instance:ReplaceView('UIAddUpPutchaseGetHero') end
function OpenMainActivityPanel() NContainerLobby.Instance:ReplaceView('UIAllActivityPanel') end
function OpenTessopRemainsPanel() NContainerLobby.Instance:ReplaceView('UILuaTessopRemainsPanel') end

-- The page of a feature, or a line that tells when it opens.
local function page_of(feature, panel, closed)
  return function()
    if is_open(feature) then return NContainerLobby.Instance:ReplaceView(panel) end
    tip(closed, NGlobal.FunctionList:FunctionLevelById(EFunctionType[feature]))
  end
end

OpenWheels, OpenTrials = page_of('Lottery', 'UILottoGame', '120003'), page_of('HeroExam', 'UITrial', '120010')

local TREASURE_SHOP = 11

-- Where items come from besides levels, by the numbers in the table of items.
local ways = {
  [-1] = { 'item_way_wheel', OpenWheels },
  [-2] = { 'item_way_shop', function() OpenShopPanel(1) end },
  [-3] = { '3305', OpenTrials },
  [-17] = { 'TreasureShop', function(treasure) OpenShopPanel(TREASURE_SHOP, treasure) end },
}

function GetGotoText(way, level)
  return ways[way] and text(ways[way][1]) or level
end

function GotoFunctionPanel(way, _, treasure)
  if ways[way] then ways[way][2](treasure) else absent() end
end

-- The game begins anew, so that all of it speaks the next language, which each names in its texts; one that names none leads
-- to English. Whoever is in the midst of it is asked first.
function OpenChangeLanguage()
  local function change()
    NGameConfig.Language = ESystemLanguage[text 'next_language'] or ESystemLanguage.English
    NGlobal.MScene:OpenUpdateScene()
  end
  if NContainerLobby.Instance then ask(text 'setting_language_change', change) else change() end
end

-- Shows how heroes run: a film that was downloaded, or else the one that came with the game.
function OpenBounceFilm()
  local downloaded = NVendrix.Instance:GetVideoPathByTag(NVendrixTags.Bounce_style_hero_movement)
  local film = NIntent.New()
  film:Push('filmname', downloaded ~= '' and downloaded or 'Video/bounce')
  film:Push('position', Vector3.New(0, 5, 0))
  NViewContainerBase.Instance:OpenShowFilm(film)
end

-- Offers a treasure at once if the player has come for one.
function OpenShopPanel(page, treasure)
  NGlobal.MGame.TreasureItemId = treasure or 0
  if not NContainerLobby.Instance:CheckIsOpen('UIShop') then return end
  if NGlobal.MGame:IsShopOpen(page) then NToLuaInterface.RequestShowShop(page) else NGlobal.MGame:OpenTipsByShopPageType(page) end
end

-- Its pages need the room of the lobby's menu.
function OpenCrossServerPVPPanel(data)
  data = data or NIntent.Create()
  data:Push('PDirect', '')
  NContainerLobby.Instance:ReplaceView('UILuaCrossServerPVPPanel', data)
end

-- Those who have done well against other servers may try themselves against the best.
function OpenMasterPvpInvitationStatus()
  NViewContainerBase.Instance:CreateCustomInfo(text 'masters_invitation', text 'abroad_masters', text(4), TWO_BUTTONS, function()
    local masters = NIntent.Create()
    masters:Push('scoreGame', false)
    OpenCrossServerPVPPanel(masters)
  end)
end

function OpenCompetitionRankAwardsPanel() NContainerLobby.Instance:ReplaceView('UICompetitionRankAwards') end
function OpenAncientPanel() NContainerLobby.Instance:ReplaceView('UILuaAncientCheckPoint') end
OpenAncientPanelFromBattleOver = OpenAncientPanel
function GotoCloister() NContainerLobby.Instance:GotoCloisterMap() end
function OpenDemonTowerPanel() NContainerLobby.Instance:ReplaceView('UILuaPata') end

function OpenMainRunePanel() NContainerLobby.Instance:ReplaceView('UILuaMainRune') end
GotoAnyCardRunePanel = OpenMainRunePanel
function OpenCheckupRunePanel(kind) NContainerLobby.Instance:OverLayerView('UIRuneCheckup') end

function GotoAPVP()
  NToLuaInterface.RequestOpenAPvpPanel(function() NContainerLobby.Instance:ReplaceView('UILuaAPVPPanel') end)
end

OpenAPvpPanel = GotoAPVP
function OpenAPVPProfit(result) NContainerLobby.Instance:ReplaceView('UILuaAPVPProfit', result) end

function OpenTreasure() NContainerLobby.Instance:TapView('UILuaTreasurePanel') end

function GotoTalent() NContainerLobby.Instance:TapView('UILuaTalent') end

-- Where tasks are done.
Goto_TaskPata = OpenDemonTowerPanel

-- The page of the first hero who can grow in some way, at its tab. While nobody can, all of them show.
local function hero_who_can(find, tab)
  return function()
    NToLuaInterface.RequestLuaPlayerActorListOwnedCardAfter(function()
      local lobby, hero, page = NContainerLobby.Instance, find(NGlobal.MGame.CardInfoPackage), NIntent.Create()
      if hero == 0 then return lobby:TapView('UICardPackage') end
      Given.UICardInfo = { tab = tab }
      -- There is one page for all heroes. If it is on the way already, this leads back through all that is open.
      if lobby:IsRunView('UICardInfo') then return lobby:OpenHero(hero) end
      page:Push('CardInfoData', hero)
      lobby:ReplaceView('UICardInfo', page)
    end)
  end
end

GotoAnyCardLevelUp = hero_who_can(function(heroes) return heroes:GetCardIdCanLevelUp() end, 0)
GotoAnyCardQualityUp = hero_who_can(function(heroes) return heroes:GetCardIdCanEquip() end, 1)
GotoAnyCardStarUp = hero_who_can(function(heroes) return heroes:StarUpActorId() end, 2)
GotoAnyCardSkillUp = hero_who_can(function(heroes) return heroes:GetCardIdCanAddSkill() end, 3)
Goto_TaskCardQuality = GotoAnyCardQualityUp

-- Weapons grow on a page of their own, which shows the first hero with something to do there. Before it opens, all heroes show.
function OpenUpdateWeapon()
  if not is_open 'Weapon' then return NContainerLobby.Instance:TapView('UICardPackage') end

  local heroes, data = all(NGlobal.MGame.CardInfoPackage:GetOwnedCardIdsListBySort()), NIntent.Create()
  local chosen = heroes[1]
  for _, hero in ipairs(heroes) do
    if NGlobal.MGame.WeaponPackage:HasPoint(hero) then chosen = hero break end
  end
  data:Push('_cardId', chosen)
  NContainerLobby.Instance:ReplaceView('UIMainWeapon', data)
end

-- Levels are on several ladders. Who names none means the ordinary one.
function Goto_TaskReachLevel(_, ladder) NContainerLobby.Instance:ShowLevelMap(-1, ladder or 1) end
Goto_TaskTwiceLevelId = Goto_TaskReachLevel

-- Tells a team that is too weak for a level what it lacks.
function OpenMinPowerPanel() NContainerLobby.Instance:ReplaceView('UILuaStrengthen') end

-- Tells what an item is, and where else it is found.
function OpenItemFrom(item)
  local data = NIntent.Create()
  data:Push('ItemId', item)
  NViewContainerBase.Instance:OverLayerView('UILuaItemFrom', data)
end
