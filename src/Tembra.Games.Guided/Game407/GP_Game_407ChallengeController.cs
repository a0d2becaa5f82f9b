namespace Tembra.Games.Guided.Game407;

/// <summary>A card game in which the right answer is marked, and then taken away.</summary>
public sealed class GP_Game_407ChallengeController : GuidedCardController
{
    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;
    protected override Cheer Cheer => Cheer.Plain | Cheer.Mark;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;
}
