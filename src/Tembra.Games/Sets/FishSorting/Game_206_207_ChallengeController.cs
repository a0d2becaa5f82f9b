using Tembra.Games.Sets.Divers;

namespace Tembra.Games.Sets.FishSorting;

/// <summary>
/// Fish bring things, which the child sorts into targets with two places each. All challenges share the fish: two
/// more swim in during the first, and the later ones begin without a word.
/// </summary>
public sealed class Game_206_207_ChallengeController : DressedAvatarController
{
    public const int SunkenOrder = -20;
    private const double UnloadTime = 0.2;
    private const double RevealTime = 0.5;
    private const double ShowingTime = 0.8;

    // The latecomers, and the parents that carry them in.
    public required SceneObject fishNo4;
    public required SceneObject fishNo4_P;
    public required SceneObject fishNo5;
    public required SceneObject fishNo5_P;

    public required SceneObject fishOutPosition;
    public required SceneObject postionForNextFish;

    /// <summary>The drop targets, in the order of <see cref="targetBinding"/>.</summary>
    public required SceneObject[] collidingObjList;

    public required TargetActivationHandler[] targetBinding;
    public required ObjectsActivationHandler[] optionBindings;

    /// <summary>Which of its targets the last fish was dropped on.</summary>
    private int interactingObjIndex = -1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>Of the two things that the first challenge wants, one has sunk.</summary>
    public bool IsHalfDone => optionBindings.Count(fish => !fish.spriteComponent.Enabled) == 1;

    /// <summary>Which fish shows the answer to a lost challenge. It has a section that tells what it has brought.</summary>
    private OptionDataContainer Helper =>
        Options.First(option => option is { tappedOnce: false, interactionObject.IsActive: true });

    protected override double SkipSectionTime => Helper.interactionOptionData.interactionTimeOnTimeline;

    public void BringNextFish()
    {
        if (ChallengeId == 1)
            BringIn(IsHalfDone ? (fishNo4, fishNo4_P) : (fishNo5, fishNo5_P));
        if (IsLost)
            After(AnswerOutTime, IsHalfDone ? () => JumpToSpecificTime(SkipSectionTime) : SkipAnimFinished);
        else if (ChallengeId > 1 || challengeCompleted)
            CorrectAnswerFinished();
    }

    public override void StartChallenge()
    {
        if (ChallengeId == 1)
            base.StartChallenge();
        else
            QuestionFinished();
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        var option = Options[objID];
        effectManagerInstance.ResetLayerOfOption(optionObj);
        (optionObj.Active, option.tappedOnce) = (option.interactionOptionData.shouldStayVisible, true);
        JumpToSpecificTime(option.targetObjData[interactingObjIndex].targetObjIntTime);
    }

    protected override void OnAnswer(Answer answer)
    {
        interactingObjIndex = answer.Option.IndexOfTarget(answer.Target!.targetObject);
    }

    protected override void OnCorrect(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        PlayCorrectSound(answer);
    }

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer) =>
        Run(async () =>
        {
            await Unload(answer.Object, PlaceFor(answer.Object, answer.Target!));
            CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
        });

    /// <summary>One fish brings its thing to where it belongs by itself.</summary>
    protected override async Task ShowAnswer()
    {
        var option = Helper;
        var fish = option.interactionObject;
        var place = PlaceFor(fish, option.targetObjData.First(target => target.isCorrectTarget))!;
        await fish.MoveTo(place.Owner.Position, ShowingTime);
        await Unload(fish, place);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        (option.LocalPosition, option.Require<Animator>().Enabled) = (Vector2.Zero, false);
    }

    internal SpriteRenderer LoadOf(SceneObject fish) =>
        optionBindings.Last(binding => binding.obj == fish).spriteComponent;

    private SpriteRenderer? PlaceFor(SceneObject fish, TargetObjData target) =>
        targetBinding[Array.IndexOf(collidingObjList, target.targetObject)].FreePlace(fish);

    /// <summary>The fish leaves its thing, and swims off.</summary>
    private async Task Unload(SceneObject fish, SpriteRenderer? place)
    {
        var load = LoadOf(fish);
        postionForNextFish.Position = postionForNextFish.Position with { X = fish.Parent!.Position.X };
        load.Enabled = false;
        if (place is not null)
            (place.Sprite, place.Owner.Active, fish.Position) = (load.Sprite, true, place.Owner.Position);
        await WaitForSecondAsync(UnloadTime);
        fish.Require<Animator>().Enabled = true;
        TransformAnimation.Fly(fish, fishOutPosition.Position, withScaling: false, _ => { });
    }

    private void BringIn((SceneObject Fish, SceneObject Carrier) latecomer)
    {
        var swimming = latecomer.Fish.Require<Animator>();
        swimming.Enabled = true;
        TransformAnimation.Fly(
            latecomer.Carrier,
            postionForNextFish.Position,
            withScaling: false,
            _ =>
            {
                swimming.Enabled = false;
                Fade(LoadOf(latecomer.Fish), 1, RevealTime);
            }
        );
    }

    /// <summary>A fish, and the picture of what it carries.</summary>
    public sealed record ObjectsActivationHandler(SceneObject obj, SpriteRenderer spriteComponent);

    /// <summary>The two places of a target, which are never emptied.</summary>
    public sealed record TargetActivationHandler(
        SpriteRenderer target1_spriteComponent,
        SpriteRenderer target2_spriteComponent
    )
    {
        /// <summary>The free one that is nearest to where the fish has been let go.</summary>
        public SpriteRenderer? FreePlace(SceneObject fish) =>
            new[] { target1_spriteComponent, target2_spriteComponent }
                .Where(place => !place.Owner.Active)
                .MinBy(place => Vector2.Distance(place.Owner.Position, fish.Position));
    }
}

/// <summary>
/// A fish. It cannot be caught while it is still swimming in. It is so long that it touches two targets on its way, and
/// is at one only once its load is over it.
/// </summary>
public sealed class Game_206_207_InteractionManager : GameOption<Game_206_207_ChallengeController>
{
    protected override bool IsDraggable => base.IsDraggable && !Owner.Parent!.Require<TransformAnimation>().startAnim;

    protected override bool IsTappable => false;

    protected override SceneObject? FindDropZone()
    {
        var load = Game.LoadOf(Owner).Owner.Position;
        return Game.collidingObjList.FirstOrDefault(zone =>
            Touches(zone) && MathF.Abs(zone.Position.X - load.X) < zone.Picture().Bounds.Size.X / 2
        );
    }
}
