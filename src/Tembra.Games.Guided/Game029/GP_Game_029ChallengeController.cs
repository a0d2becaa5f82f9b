namespace Tembra.Games.Guided.Game029;

/// <summary>The card game from which several later ones derive. Its speakers change over by signal.</summary>
public class GP_Game_029ChallengeController : GuidedController
{
    protected static readonly PlayRules GPGame029Rules = PlayRules.Card with
    {
        Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
    };

    public override PlayRules PlayRules => GPGame029Rules;
}
