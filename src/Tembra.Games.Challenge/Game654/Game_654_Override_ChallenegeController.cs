/*
 * Judges where a dragged stamp is let go, flies it onto its outline or back home, and celebrates
 * once enough have landed. Release in Game_654_Override_InteractionManager hands over the stamp
 * and the outline it touches; a matching pair flies together and Stamp counts it on landing, while
 * a mismatch goes home. Both classes share canTouchAOptions, which is shut during a flight and
 * opened again by the landing. OnUpdate gives the reminder once per StartTimer, and only while
 * IsExtraActivityRunning is set.
 */
using Tembra.Games.Challenge.Sets.Placings;

namespace Tembra.Games.Challenge.Game654;

/// <summary>A stamp, the outline that it belongs on, and how each looks in one challenge.</summary>
public sealed record Game_654_ObjectDataContainer(
    SceneObject CurrentObject,
    SceneObject TargetObject,
    Sprite StamppedSprite,
    Sprite InitialSprite
);

/// <summary>The stamps of one challenge, and how many of them finish it.</summary>
public sealed record Game_654_ChallenegeObjects(
    Game_654_ObjectDataContainer[] game_654_ObjectDataContainers,
    int NumberObjectsCorrectlyPlaced
);

/// <summary>
/// After each answer the child drags stamps onto their own outlines, and is reminded to every few seconds.
/// </summary>
public sealed class Game_654_Override_ChallenegeController : PlacingController
{
    private const double Patience = 6;
    private const double OutlineFadeTime = 0.75;

    // By challenge.
    public required Game_654_ChallenegeObjects[] game_654_ChallenegeObjects;
    public required double[] jumpToTime;
    public required double[] JumptToPromptTime;

    public required Sprite dottedLineSprite;
    public required Animator hostAnimator;

    /// <summary>The reminder has been started, and not yet set again.</summary>
    private bool hasReminded;
    /// <summary>
    /// Set by ExtraActivityStarted, and cleared by the last stamp or the next challenge. While it
    /// is false, OnUpdate gives no reminder.
    /// </summary>
    private bool IsExtraActivityRunning;

    /// <summary>When the reminder was last set. Touches do not move it.</summary>
    public double LastTouchTime { get; set; }

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = null,
        };

    /// <summary>
    /// ChallengeId counts from 1 and the array from 0, so challenge 1 reads entry 0. Both arrays of
    /// times are read in the same way.
    /// </summary>
    private Game_654_ChallenegeObjects Stamps => game_654_ChallenegeObjects[ChallengeId - 1];

    /// <summary>Every challenge uses the first one's objects.</summary>
    private Game_654_ObjectDataContainer[] Objects => game_654_ChallenegeObjects[0].game_654_ObjectDataContainers;

    /// <summary>
    /// Undoes the transparent tint that OnChallengeStarting gives the answers; until this is called
    /// they stay invisible.
    /// </summary>
    public void TurnOnOptions() => ColourOptions(Color.White);

    public void ExtraActivityStarted() => IsExtraActivityRunning = true;

    public void StartTimer() => (LastTouchTime, hasReminded) = (Clock.Time, false);

    public void ActivateAllEndChallengeObjects() => Array.ForEach(Objects, pair => Switch(pair, isOn: true));

    public void DeactivateAllEndChallengeObjects()
    {
        foreach (var pair in Objects)
        {
            // Stamp has left the placed ones wherever they landed, and the same objects serve the
            // next challenge, so each goes back to its parent's origin.
            Switch(pair, isOn: false);
            (pair.CurrentObject.Scale, pair.CurrentObject.LocalPosition) = (Vector2.One, Vector2.Zero);
        }
    }

    public void CheckForDragDropObject(SceneObject currentObj, SceneObject collidingObject)
    {
        // CanBeDragged reads this flag, so no second stamp can be picked up while this one is in
        // the air.
        canTouchAOptions = false;
        NoteMove();
        // Stamp and outline must come from the same pair. A stamp let go on another stamp's
        // outline finds no match and is sent home.
        if (
            Array.Find(
                Stamps.game_654_ObjectDataContainers,
                pair => pair.CurrentObject == currentObj && pair.TargetObject == collidingObject
            ) is
            { } match
        )
        {
            TransformAnimation.Fly(currentObj, collidingObject.Position, withScaling: false, _ => Stamp(match));
            return;
        }
        MoveObjToAPositionNew(currentObj);
        // Only a wrong outline gets this sound. A stamp let go away from all outlines is sent home
        // by Release directly, without it.
        audioManagerInstance.PlaySfxAudios(false);
    }

    protected override void PlaceTheRest()
    {
        canTouchAOptions = false;
        foreach (var pair in Stamps.game_654_ObjectDataContainers)
        {
            // The drag has to end before the flight begins, or pointer and flight would both move
            // the stamp.
            pair.CurrentObject.Require<Game_654_Override_InteractionManager>().AbandonDrag();
            // Stamp switches off what it has placed, so an active stamp is one still to be placed.
            // With one of three done, two fly and none is counted twice.
            if (pair.CurrentObject.Active)
                TransformAnimation.Fly(
                    pair.CurrentObject,
                    pair.TargetObject.Position,
                    withScaling: false,
                    _ => Stamp(pair)
                );
        }
    }

    /// <summary>Sends the stamp that was picked up last back home, where another can then be taken.</summary>
    public void MoveObjToAPositionNew(SceneObject objToMove) =>
        TransformAnimation.Fly(
            objToMove,
            effectManagerInstance.initialObjPos,
            withScaling: false,
            stamp =>
            {
                ArriveHome(stamp, reopenInput: false);
                canTouchAOptions = true;
            }
        );

    protected override void OnUpdate()
    {
        // With the timer set at 10, the reminder comes on the first update after 16. Raising
        // hasReminded keeps the following updates from repeating it until StartTimer lowers it.
        if (IsExtraActivityRunning && !hasReminded && Clock.Time - LastTouchTime > Patience)
        {
            hasReminded = true;
            RemindOrPlace(JumptToPromptTime[ChallengeId - 1]);
        }
        base.OnUpdate();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        // Without this, an activity left running would let the reminder go off during the new
        // question.
        hasReminded = IsExtraActivityRunning = false;
        foreach (var pair in Stamps.game_654_ObjectDataContainers)
            pair.CurrentObject.Picture().Sprite = pair.InitialSprite;
        ColourOptions(Color.White.WithAlpha(0));
    }

    /// <summary>
    /// PlayRules turns the usual wiggle off with WrongWiggle, so the sprites listed by the answer
    /// are wiggled here.
    /// </summary>
    protected override void OnWrong(Answer answer) => Array.ForEach(answer.Data.overrideFadingSprites, WiggleOption);

    private void ColourOptions(Color color)
    {
        foreach (var picture in Options.SelectMany(option => option.FadingSprites()))
            picture.Color = color;
    }

    private void Switch(Game_654_ObjectDataContainer pair, bool isOn)
    {
        foreach (var thing in (SceneObject[])[pair.CurrentObject, pair.TargetObject])
            thing.Active = thing.Require<Collider>().Enabled = isOn;
        // Stamp leaves the stamped sprite on the outline, so the dotted line is put back at each
        // switch.
        pair.TargetObject.Picture().Sprite = dottedLineSprite;
        Fade(pair.TargetObject, isOn ? 1 : 0, OutlineFadeTime);
    }

    private void Stamp(Game_654_ObjectDataContainer pair)
    {
        var (stamp, outline) = (pair.CurrentObject, pair.TargetObject);
        effectManagerInstance.ResetLayerOfOption(stamp);
        // An inactive stamp counts as placed for PlaceTheRest, and without its collider the
        // outline is out of play.
        stamp.Active = stamp.Require<Collider>().Enabled = outline.Require<Collider>().Enabled = false;
        (outline.Picture().Sprite, canTouchAOptions) = (pair.StamppedSprite, true);
        // Despite its name, NumberObjectsCorrectlyPlaced is the number needed, not the number
        // reached. The celebration below waits until CountPlacing returns true.
        if (!CountPlacing(outline, Stamps.NumberObjectsCorrectlyPlaced, jumpToTime[ChallengeId - 1]))
            return;
        PlayAvatarAnimation(CelebrationTrigger);
        hostAnimator.SetTrigger("L_Celebration_3");
        IsExtraActivityRunning = false;
    }
}
