namespace Tembra.Games.Guided.Game043;

/// <summary>The card game whose speakers change over by signal.</summary>
public sealed class GP_Game_043ChallengeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.SpokenCards;
}
