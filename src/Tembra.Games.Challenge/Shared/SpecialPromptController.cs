namespace Tembra.Games.Challenge.Shared;

/// <summary>The games whose every prompt is the challenge's special section, and in which nothing times out.</summary>
public abstract class SpecialPromptController : ChallengeTapController
{
    public override PlayRules PlayRules => PlayRules.SpecialPrompt;

    public override void PlayMessagePrompt() => JumpToSpecificTime(Times.challengeSpecialAnimTime);

    public override void WiggleOption(SceneObject objToWiggle)
    {
        ResetRotation();
        WiggleObject(objToWiggle);
    }

    public void WiggleObject(SceneObject Obj) => Wiggles.Shake(Obj);

    public void ResetRotation() => Wiggles.StopAll();

    /// <summary>Makes each round's prompt its special section, and has it wiggle the options in turn.</summary>
    public void PromptOn(Stage stage)
    {
        stage.PointOutOptions(WiggleObject);
        stage.Rules.shouldSkipAfter3WrongAns = true;
        foreach (var round in stage.Rounds)
            round.Data.challangeData.challengeSpecialAnimTime = round.Prompt.Start;
    }
}
