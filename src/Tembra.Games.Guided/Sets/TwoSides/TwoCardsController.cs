namespace Tembra.Games.Guided.Sets.TwoSides;

/// <summary>
/// Two cards, of which a wrong one wiggles its side. In challenge 3 no prompt follows a wrong answer.
/// </summary>
public abstract class TwoCardsController : GuidedController
{
    private const int ChallengeWithoutPrompt = 3;

    public required SceneObject leftOption;
    public required SceneObject rightOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public override bool PromptsAfterMistakesIn(int challenge) => challenge != ChallengeWithoutPrompt;

    /// <param name="side">0 left, 1 right.</param>
    public void WiggleOption(int side) => Wiggles.Shake(side == 0 ? leftOption : rightOption);

    protected override void WiggleWrongAnswer(Answer answer) =>
        WiggleAsWrong(answer.Data.optionId == 0 ? leftOption : rightOption);
}
