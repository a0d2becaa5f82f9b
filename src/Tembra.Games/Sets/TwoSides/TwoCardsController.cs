/*
 * Maps an answer to one of two cards by its option: id 0 shakes the left card, and any other id
 * the right one. A challenge number decides whether a prompt follows a mistake.
 */
namespace Tembra.Games.Sets.TwoSides;

/// <summary>Two cards, of which a wrong one wiggles its side. In challenge 3 no prompt follows a wrong answer.</summary>
public abstract class TwoCardsController : GuidedController
{
    private const int ChallengeWithoutPrompt = 3;

    public required SceneObject leftOption;
    public required SceneObject rightOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public override bool PromptsAfterMistakesIn(int challenge) => challenge != ChallengeWithoutPrompt;

    /// <summary>
    /// Takes the name in lower case or with a capital. Any other spelling, such as "LEFT", picks no
    /// card and hands null to the shake.
    /// </summary>
    public void WiggleOption(string option) =>
        Wiggles.Shake(
            option switch
            {
                "left" or "Left" => leftOption,
                "right" or "Right" => rightOption,
                _ => null,
            }
        );

    protected override void WiggleWrongAnswer(Answer answer) =>
        WiggleOption(answer.Data.optionId == 0 ? "left" : "right");
}
