-- The skills show and raise themselves; they only have to hear of the hero.
local Skills = { number = 2 }

function Skills.CanGrow(hero)
  return NGlobal.MGame.CardInfoPackage:CardCanAddSkill(hero.ActorId)
end

function Skills.Show(card)
  card.component:Push('_skillInit')
end

return Skills
