namespace Tembra.Games.Templates;

/// <summary>Guided practice in which the child drags the answer onto a target.</summary>
public class GuidedDragController : GuidedController
{
    private const double CarryTime = 0.5;

    public override PlayRules PlayRules => PlayRules.GuidedDrag;

    public override void StartChallenge()
    {
        base.StartChallenge();
        CloseOptions();
    }

    protected override void Demonstrate(int option)
    {
        var card = OptionObject(option);
        // Nobody has picked the option up, so its home is not known yet.
        effectManagerInstance.RememberHome(card);
        CheckForDDCorrectAnswer(card, DemoTarget(Options[option]), option);
    }

    protected static SceneObject? DemoTarget(OptionDataContainer option) =>
        Array.Find(option.targetObjData, target => target.isCorrectTarget)?.targetObject;

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        StopInfiniteWiggle();
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    protected override void ClearOptions()
    {
        base.ClearOptions();
        FadeOutRightAns();
    }

    protected sealed override void PlaceOption(Answer answer)
    {
        if (IsRunningOn && !PlayRules.DemonstrationLands)
            return;
        CarryToTarget(answer);
        if (PlayRules.RecordsDropTwice && !IsDemonstrating)
            QuestionAnswerResult(ChallengeId, "1", $"{answer.Index + 1}");
    }

    /// <summary>Moves an accepted option into place. A game's own motion ends by calling <c>Land</c>.</summary>
    protected virtual void CarryToTarget(Answer answer) => base.PlaceOption(answer);

    protected override Task FollowUpDrop(Answer answer) => IsRunningOn ? Task.CompletedTask : base.FollowUpDrop(answer);

    /// <summary>
    /// Shows the answer where things lie, stand or are worn in their own way: each that is missing flies to its picture
    /// there, which takes over.
    /// </summary>
    protected async Task FillPlaces()
    {
        ShowRightOptions();
        foreach (var option in Options.Where(option => option is { IsCorrect: true, tappedOnce: false }))
        {
            var (thing, places) = (
                option.interactionObject,
                option.targetObjData.Where(place => place.isCorrectTarget)
            );
            if (places.FirstOrDefault(place => place.spriteObject is { Active: false })?.spriteObject is not { } placed)
                continue;
            _ = thing.RotateTo(placed.Rotation, CarryTime);
            await thing.MoveTo(placed.Position, CarryTime);
            (placed.Active, thing.Active) = (true, false);
        }
    }

    /// <summary>Glides an option to a point and a size over the game's fade time, and lands it.</summary>
    protected void GlideAndLand(Answer answer, Vector2 position, Vector2 scale) =>
        StartRoutine(async () =>
        {
            var option = answer.Object;
            var (from, size) = (option.Position, option.Scale);
            await VisualEffetManager.Blend(
                option,
                FadeSpeed,
                part =>
                    (option.Position, option.Scale) = (
                        Vector2.Lerp(from, position, part),
                        Vector2.Lerp(size, scale, part)
                    )
            );
            Land(answer);
        });

    /// <summary>Glides an option in a straight line onto the picture that then stands for it, and lands it.</summary>
    protected void GlideOntoPicture(Answer answer, double seconds)
    {
        var picture = answer.Target!.spriteObject!;
        answer
            .Object.MoveTo(picture.Position, seconds)
            .Ease(Ease.Linear)
            .Then(() =>
            {
                SparkleAt(picture.Position);
                Land(answer);
            });
    }

    /// <summary>Cheers the demonstrated drop, which the timeline shows.</summary>
    public void Opp1SparkleAndSound()
    {
        SparkleAt(Array.Find(Options[0].targetObjData, target => target.isCorrectTarget)!.spriteObject!.Position);
        audioManagerInstance.PlaySfxAudios(true);
    }

    /// <summary>Fades the pictures of the answers that have been placed.</summary>
    public void FadeOutRightAns()
    {
        foreach (var target in Options.FirstOrDefault(option => option.IsCorrect)?.targetObjData ?? [])
            Fade(target.spriteObject, 0);
    }

    public void FadeAllOptionsAndTargetObject()
    {
        FadeAllOptions(FadeSpeed);
        foreach (var target in Options.SelectMany(option => option.targetObjData).Distinct())
        {
            Fade(target.targetObject, 0);
            Fade(target.spriteObject, 0);
        }
    }
}
