namespace Tembra.Games.Guided.Game219;

/// <summary>A green frame goes round the right answer.</summary>
public sealed class GP_Game_219_ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public required SceneObject[] GreenFrames;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.SecondAfterIntro,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge with { Blank = " " },
        };

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    protected override void OnCorrect(Answer answer) => GreenFrames[ChallengeId - 1].Active = true;

    /// <summary>The frame goes with the answer in it.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        base.OnChallengeEnding(challenge);
        GreenFrames[challenge - 1].Active = false;
    }
}
