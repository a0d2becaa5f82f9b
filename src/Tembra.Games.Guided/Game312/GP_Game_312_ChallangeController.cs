namespace Tembra.Games.Guided.Game312;

/// <summary>Two framed cards, whose frames vanish at once when a challenge ends.</summary>
public sealed class GP_Game_312_ChallangeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.FramedCards;
}
