namespace Tembra.Games.Guided.Game355;

/// <summary>
/// A card game with a word for every challenge. All are shown as one starts, and a signal leaves only its own.
/// </summary>
public sealed class GP_Game_355ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SceneObject> words;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    private SceneObject Word => words[ChallengeId - 1];

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.IsCorrect)
            answer.Option.targetObjData.FirstOrDefault()?.targetObject?.Active = false;
        base.FadeRemainingOptions(answer);
    }

    public void Fade2Words() =>
        Run(async () =>
        {
            FadeEach(words.Except([Word]), 0);
            await HoldTimeline(FadeSpeed);
        });

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var word in words)
            word.Picture().Color = Color.White;
    }

    protected override void OnChallengeEnding(int challenge) => Fade(Word, 0);
}
