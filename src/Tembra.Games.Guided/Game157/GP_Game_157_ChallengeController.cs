using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Guided.Game157;

/// <summary>
/// Ducks are dragged into a line. The one that challenge 2 uses up is not offered again in challenge 3.
/// </summary>
public sealed class GP_Game_157_ChallengeController : GuidedDragController
{
    public const int LastChallenge = 3;
    private const double GlideTime = 0.6;
    private const double DuckFadeTime = 0.5;

    // The ducks that the three challenges reveal, and one that joins the line by itself.
    public required SceneObject duck1;
    public required SceneObject duck2;
    public required SceneObject duck3;
    public required SceneObject duck4;
    public required IReadOnlyList<SceneObject> Ducks;

    /// <summary>Its animator moves the hand in it.</summary>
    public required SceneObject bouncingHand;

    /// <summary>The option that went into the line last.</summary>
    private int offId;

    private SceneObject Door => Options[offId].targetObjData[0].targetObject!;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Demonstration = Demonstration.Jumps,
            ThirdWrongAnswer = GiveUpRule.Passed,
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

    protected override void OnFeedbackOver(int challenge) => sparkle?.Stop();

    /// <summary>The duck that has been found goes in, and looks out of its door.</summary>
    public void GoHome()
    {
        ((SceneObject[])[duck1, duck2, duck3])[ChallengeId - 1].Active = true;
        OptionObject(offId).Active = Door.Active = false;
    }

    public void FadeInAllGameOptions()
    {
        foreach (var duck in Ducks)
            Fade(duck, 1, DuckFadeTime);
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        BounceHand(true);
    }

    protected override void OnAnswer(Answer answer) => BounceHand(false);

    protected override void OnCorrect(Answer answer)
    {
        offId = answer.Index;
        SparkleAt(Door.Position);
    }

    protected override void CarryToTarget(Answer answer) =>
        Run(async () =>
        {
            await GoToDoor();
            Land(answer);
        });

    /// <summary>It stands before its door until it goes in.</summary>
    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override void FadeWrongAnswer(Answer answer) { }

    protected override void OnLost(int challenge) => BounceHand(false);

    /// <summary>It is the right duck that joins the line, so that the last challenge still has its answer.</summary>
    protected override async Task ShowAnswer()
    {
        offId = Challenge.optionInfoHolder.FindIndex(option => option.IsCorrect);
        await GoToDoor();
    }

    private Tween GoToDoor()
    {
        var duck = OptionObject(offId);
        return duck.MoveTo(duck.Before(Door), GlideTime);
    }

    private void BounceHand(bool show)
    {
        if (ChallengeId != HintedChallenge)
            return;
        Fade(bouncingHand.Figure(), show ? 1 : 0);
        bouncingHand.Require<Animator>().Enabled = show;
    }
}
