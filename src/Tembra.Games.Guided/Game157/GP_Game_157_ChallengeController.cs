namespace Tembra.Games.Guided.Game157;

/// <summary>Ducks are dragged into a line. The one that challenge 2 uses up is not offered again in challenge 3.</summary>
public sealed class GP_Game_157_ChallengeController : GuidedDragController
{
    public const int LastChallenge = 3;
    private const double GlideTime = 0.8;
    private const double DuckFadeTime = 0.5;

    // The ducks that the three challenges reveal, and one that joins the line by itself.
    public required SceneObject duck1;
    public required SceneObject duck2;
    public required SceneObject duck3;
    public required SceneObject duck4;

    /// <summary>The outline of the last duck.</summary>
    public required SceneObject duck5H;
    public required IReadOnlyList<SceneObject> Ducks;

    /// <summary>Its animator moves the hand in it.</summary>
    public required SceneObject bouncingHand;

    /// <summary>The option that went into the line last.</summary>
    private int offId;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Demonstration = Demonstration.Jumps,
            WrongAnswers = WrongAnswerRule.AlwaysCounted,
            ThirdWrongAnswer = GiveUpRule.Passed,
            SkipIsNoTimeOut = true,
        };

    public override void UpdateChallengeData()
    {
        if (ChallengeId == LastChallenge)
        {
            (bouncingHand.Active, duck4.Active) = (false, true);
            Challenge.optionInfoHolder.RemoveAt(offId);
        }
        base.UpdateChallengeData();
    }

    public override void PlayMessagePrompt()
    {
        BounceHand(true);
        base.PlayMessagePrompt();
    }

    public override void CorrectAnswerFinished()
    {
        if (ChallengeId == HintedChallenge)
            OptionObject(offId).Active = false;
        base.CorrectAnswerFinished();
        sparkle?.Stop();
    }

    public void FadeAllGameOptionns() => FadeDucks(0);

    public void FadeInAllGameOptions() => FadeDucks(1);

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        BounceHand(true);
    }

    protected override void OnAnswer(Answer answer) => BounceHand(false);

    protected override void OnCorrect(Answer answer)
    {
        offId = answer.Index;
        SparkleAt(RevealDuck().Position);
    }

    protected override void FadeWrongAnswer(Answer answer) { }

    protected override void OnLost(int challenge) => BounceHand(false);

    /// <summary>It is the right duck that joins the line, so that the last challenge still has its answer.</summary>
    protected override async Task ShowAnswer()
    {
        offId = Challenge.optionInfoHolder.FindIndex(option => option.IsCorrect);
        var door = Options[offId].targetObjData[0].targetObject!;
        await OptionObject(offId).MoveTo(door.Position, GlideTime).Ease(Ease.Linear);
        RevealDuck();
        OptionObject(offId).Active = door.Active = false;
    }

    private SceneObject RevealDuck()
    {
        var duck = ((SceneObject[])[duck1, duck2, duck3])[ChallengeId - 1];
        duck.Active = true;
        duck5H.Active &= duck != duck3;
        return duck;
    }

    private void BounceHand(bool show)
    {
        if (ChallengeId != HintedChallenge)
            return;
        Fade(bouncingHand.Figure(), show ? 1 : 0);
        bouncingHand.Require<Animator>().Enabled = show;
    }

    private void FadeDucks(float alpha)
    {
        foreach (var duck in Ducks)
            Fade(duck, alpha, DuckFadeTime);
    }
}
