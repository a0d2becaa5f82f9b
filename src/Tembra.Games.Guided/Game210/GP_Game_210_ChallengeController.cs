namespace Tembra.Games.Guided.Game210;

/// <summary>Each of the child's right answers lights one more highlight, and they stay lit.</summary>
public sealed class GP_Game_210_ChallengeController : GuidedController
{
    private const int ChallengeWithoutPrompt = 3;

    /// <summary>By challenge, from the second.</summary>
    public required SceneObject[] yellowHighlight;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.BySignal,
            SkipFadeTime = 0.5,
        };

    public override bool PromptsAfterMistakesIn(int challenge) => challenge != ChallengeWithoutPrompt;

    protected override void OnCorrect(Answer answer)
    {
        if (!IsDemonstrating)
            yellowHighlight[ChallengeId - 2].Active = true;
    }
}
