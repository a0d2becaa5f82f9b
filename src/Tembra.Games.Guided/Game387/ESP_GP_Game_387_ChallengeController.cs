namespace Tembra.Games.Guided.Game387;

/// <summary>Two cards again, with the same wiggles and prompts.</summary>
public sealed class ESP_GP_Game_387_ChallengeController : GuidedController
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

    protected override bool PromptsAfterWrongAnswer =>
        base.PromptsAfterWrongAnswer && ChallengeId != ChallengeWithoutPrompt;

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
