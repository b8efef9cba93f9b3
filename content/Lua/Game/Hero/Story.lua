-- Who the hero is and how it fights.
local Story = { number = 4 }

function Story.Show(card, hero)
  card.component:Push('_pace', hero)
  card.component:Push('_story', NGlobal.HeroInfoList[card.actor].Introduce)
  card.component:Push('_advice', text('3' .. card.actor))
  card:Node('strengths'):Get('NEventHeroProperty'):Event(card.actor)
end

return Story
