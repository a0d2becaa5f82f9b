/*
 * Runs challenges answered by a tap and one, LabelChallenge, answered by dragging labels onto a
 * drawing. A right tap only sets off its challenge's emitter, while a dropped label flies to its
 * place in PlaceOption and lands there. CorrectAnsReactionAfterDrag waits for more labels or
 * closes the challenge, depending on challengeCompleted. The dragged label and the label drawn on
 * its place are two objects, and both ways of placing one end by showing the second and switching
 * off the first.
 */
namespace Tembra.Games.Challenge.Game414;

/// <summary>Tap challenges, and a last one in which labels are dragged to their places on a drawing.</summary>
public sealed class Game_414_ChallengeController : ChallengeController
{
    public const int LabelChallenge = 5;

    private const double FadeTime = 0.3;
    private const double MoveTime = 0.3;

    /// <summary>By option: the label's spoken name.</summary>
    public required AudioClip[] opp5LabelIntro;

    /// <summary>By tap challenge.</summary>
    public required ParticleEmitter[] sparkle;
    public required SpriteRenderer drawing;
    public required ParticleEmitter opp5Sparkle;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void FadeOutAllSprites() => FadeEach(Options[1].FadingSprites(), 0, FadeTime);

    public void FadeOutCorrectAns() => FadeEach(Options.Select(option => option.interactionObject), 0, FadeTime);

    public void FadeInOptions() => FadeEach(Options.Select(option => option.interactionObject), 1, FadeTime);

    public void FadeInOpp5Obj()
    {
        foreach (var place in Options[0].targetObjData)
            Fade(place.targetObject, 1, FadeTime);
        Fade(drawing, 1, FadeTime);
    }

    public void PlayLabelAudio(int optionIndex)
    {
        timeLineControllerInstance.Pause();
        audioManagerInstance.PlayAudioClipForLipSync(opp5LabelIntro[optionIndex]);
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        // While labels are still missing, a right drop only reopens the wait; the label that
        // completes the challenge is turned into an answer, settled and followed up.
        if (!challengeCompleted)
        {
            WaitForAnswer();
            return;
        }

        var answer = TapAnswer(objID, isCorrect: true);
        SettleOption(answer);
        answer.Option.tappedOnce = true;
        Run(() => FollowUpDrop(answer));
    }

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Target is null)
        {
            sparkle[answer.Challenge - 1].Play();
            return;
        }

        // The sparkle is placed by the label's own index, so label 2 sparkles at place 2.
        opp5Sparkle.PlayAt(PlacedLabel(answer.Index).Position);
        PlayCorrectSound(answer);
    }

    protected override void PlaceOption(Answer answer)
    {
        var placed = answer.Target!.spriteObject!;
        TransformAnimation.Fly(
            answer.Object,
            placed.Position,
            withScaling: false,
            label =>
            {
                (placed.Picture().Alpha, label.Active) = (1, false);
                // Runs at the end of the flight, when the drawn label is already opaque and the
                // dragged one is off.
                Land(answer);
            }
        );
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        // Below the limit the base refusal runs. At the limit the label goes home with input left
        // closed, because giving up follows at once.
        if (wrongAnsGivenCount < WrongAnswerLimit)
        {
            await base.RefuseDrop(answer);
            return;
        }

        SendHome(answer.Object, reopenInput: false);
        await GiveUp(GiveUpRule.Skipped with { MarksTimeOut = true });
    }

    /// <summary>The labels go to their places.</summary>
    protected override async Task ShowAnswer()
    {
        if (ChallengeId != LabelChallenge)
        {
            await base.ShowAnswer();
            return;
        }
        // Labels already placed are inactive and are skipped. The moves start together without
        // being awaited, so the single wait of MoveTime below covers them, however many there are.
        foreach (var (index, option) in Options.Index().Where(entry => entry.Item.interactionObject.Active))
            _ = StartRoutine(() => MoveAnswer(option.interactionObject, PlacedLabel(index)));
        await WaitForSecondAsync(MoveTime);
    }

    /// <summary>Label k belongs on place k.</summary>
    private SceneObject PlacedLabel(int index) => Options[index].targetObjData[index].spriteObject!;

    private static async Task MoveAnswer(SceneObject label, SceneObject placed)
    {
        // The start is read once, so that a part of 0.5 means halfway; reading the moving position
        // at each step would spoil the even pace.
        var from = label.Position;
        await VisualEffetManager.Blend(
            label,
            MoveTime,
            part => label.Position = Vector2.Lerp(from, placed.Position, part)
        );
        (placed.Active, label.Active) = (true, false);
    }
}
