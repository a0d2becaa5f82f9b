using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Challenge.Game191;

/// <summary>
/// Options of one group must all go to the same place, whichever that is. One without a partner goes nowhere.
/// </summary>
public sealed class Game191_ChallengeController : ChallengeController
{
    private const int OptionsCleared = 3;
    private const int LastChallengeThatFades = 4;
    private const double PackingTime = 0.7;

    public required AudioClip leafRusting;

    private EarlyTurn Early => field ??= new(this);

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void UpdateChallengeData()
    {
        foreach (var target in Options.Take(OptionsCleared).SelectMany(option => option.targetObjData))
            target.spriteObject?.Active = false;
        ShowPlaces();
        base.UpdateChallengeData();
    }

    /// <summary>The host begins to ask, or to tell what was wrong.</summary>
    public void BeginEarly() => Early.Begin();

    public void ShowPlaces()
    {
        foreach (var target in Options[0].targetObjData)
            target.targetObject!.Active = true;
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            effectManagerInstance.PutDown(optionObj);
            (optionObj.Active, Options[objID].tappedOnce) = (false, true);
            await WaitForSecondAsync(0.05);
            if (challengeCompleted || !Early.IsOn)
                timeLineControllerInstance.Pause();
            if (!challengeCompleted)
            {
                ResetVerablesAfterDragDrop();
                return;
            }
            SetVariablesBeforeAnswerCheck();
            audioManagerInstance.PlaySfxAudios(true);
            await WaitForSecondAsync(1);
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
        });

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        var fits = answer.Target is not null && Fits(answer.Option, zone);
        return answer with { IsCorrect = fits, Target = fits || !Early.IsOn ? answer.Target : null };
    }

    /// <summary>Whoever brings them together on the line hears once more where they go.</summary>
    protected override async Task MissTargets(Answer answer)
    {
        var isOnAnother = Options.Any(other =>
            other != answer.Option && other.interactionObject.Get<HitArea>()?.Contains(Pointer.Position) == true
        );
        await base.MissTargets(answer);
        if (isOnAnother && timeLineControllerInstance.isTimelinePaused)
            ((IGameCourse)this).AskAgain();
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        CountCorrectAnswer(answer);
        // What belongs together cannot go apart: once the child has chosen a place, the others leave.
        foreach (var target in answer.Option.targetObjData)
            target.targetObject!.Active = target == answer.Target;
        if (challengeCompleted)
            Celebrate();
        RecordAnswer(answer);
    }

    protected override void FillTarget(Answer answer)
    {
        audioManagerInstance.PlayAudioClip(leafRusting);
        (answer.Target!.isOccupied, answer.Target.spriteObject!.Picture().Sprite) = (
            true,
            answer.Object.Picture().Sprite
        );
        base.FillTarget(answer);
    }

    protected override double WrongDropTime(Answer answer) => Times.challangeFailedPromptTime;

    /// <summary>What is missing goes into the basket that the child has begun with.</summary>
    protected override async Task ShowAnswer()
    {
        OptionDataContainer[] wanted = [.. Options.Where(option => option.IsCorrect)];
        var basket = Math.Max(
            0,
            wanted.Max(option => Array.FindIndex(option.targetObjData, target => target.isOccupied))
        );
        foreach (var option in wanted.Where(option => !option.tappedOnce))
        {
            var (thing, packed) = (option.interactionObject, option.targetObjData[basket].spriteObject!);
            var place = packed.Position;
            (packed.Picture().Sprite, packed.Position, packed.Active) = (thing.Picture().Sprite, thing.Position, true);
            thing.Active = false;
            await packed.MoveTo(place, PackingTime);
            audioManagerInstance.PlayAudioClip(leafRusting);
        }
    }

    protected override void ClearOptions()
    {
        if (ChallengeId <= LastChallengeThatFades)
            base.ClearOptions();
    }

    private static double GroupOf(OptionDataContainer option) =>
        option.interactionOptionData.overrideQuestionTimeOnTimeline;

    private bool Fits(OptionDataContainer dropped, SceneObject? zone)
    {
        var hasPartner = false;
        foreach (var other in Options.Where(option => option != dropped))
        {
            var (isPartner, place) = (
                GroupOf(other) == GroupOf(dropped),
                Array.Find(other.targetObjData, target => target.isOccupied)?.targetObject
            );
            if (place is not null && (isPartner || place == zone))
                return isPartner && place == zone;
            hasPartner |= isPartner;
        }
        return hasPartner;
    }
}
