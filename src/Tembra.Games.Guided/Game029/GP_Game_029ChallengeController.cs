namespace Tembra.Games.Guided.Game029;

/// <summary>The card game from which several later ones derive. Its speakers change over by signal.</summary>
public class GP_Game_029ChallengeController : GuidedCardController
{
    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;
}
