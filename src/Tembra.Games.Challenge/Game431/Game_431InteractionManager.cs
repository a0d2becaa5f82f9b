/*
 * Handles the pointer for both the thing and its handle, each with its own instance of this class.
 * At the start of a round CalculateStart measures the handle's position, and later turns and
 * resizes build on those measures. The handle turns the thing as it is carried and snaps to the
 * nearest direction on release. It writes direction and size step to the thing's instance as well,
 * because the thing reports its own copies when it is dropped. Turns and resizes run through
 * Change, which closes input for their duration.
 */
namespace Tembra.Games.Challenge.Game431;

/// <summary>On the object, it drags it to a target. On the handle, it turns the object and changes its size.</summary>
public sealed class Game_431InteractionManager : GameOption<Game_431ChallengeController>, IDraggable
{
    public new OptionType optionType;

    // The handle keeps these, and copies them to the object.
    public int currentScaleId;
    public RotDirection rotDirection;

    /// <summary>
    /// The resize under way, kept so that the next one can stop it.
    /// </summary>
    private Routine? lastRoutine;

    /// <summary>From the unturned object to the handle, for each unit of the object's size.</summary>
    private Vector2 vectorToScale;

    /// <summary>From the direction of the handle to the object's top, in degrees.</summary>
    private float offsetAngle;
    private int previousDot = -1;
    private Vector2[] scalePoints = [];
    /// <summary>
    /// Turns a picture size into a factor for the first collider points. With a thing of scale 1
    /// and a first size of 0.72 it is 1 / 0.72, or about 1.39.
    /// </summary>
    private float collScaleFactor;

    public enum OptionType
    {
        /// <summary>
        /// The first value is the default, so only the handle has to set its type.
        /// </summary>
        DragDrop,
        Rotator,
    }

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;
    protected override bool LiesAnywhere => optionType == OptionType.Rotator;
    protected override bool IsDraggable => true;
    private ObjDataContainer Data => Game.currentObjData;
    private PolygonCollider scaleColl => Data.objToRotate.Require<PolygonCollider>();

    /// <summary>
    /// Must run on the handle before it is carried or resized.
    /// </summary>
    public void CalculateStart()
    {
        var (thing, size) = (Data.objToRotate, Data.objToScale.Scale.X);
        // The thing's rotation is taken out and the distance divided by the size: 1.332 / 0.72
        // gives 1.85 straight up.
        vectorToScale = (Owner.Position - thing.Position).Turned(-thing.Rotation) / size;
        offsetAngle = 90 - AngleOf(vectorToScale);
        collScaleFactor = thing.Scale.X * thing.Scale.X / size;
        // A copy of the first points. Each resize starts from these, so rounding and earlier sizes
        // do not add up.
        scalePoints = [.. scaleColl.Points];
        Data.Thing.currentScaleId = currentScaleId;
        Face(RotDirections.Nearest(thing.Rotation));
    }

    public void ScaleChange()
    {
        // A value beyond the last size is ignored, without a click.
        if (Game.scaleSlider.Value >= Data.objScales.Count)
            return;
        audioManagerInstance.PlayAudioClip(Game.scaleAndRotationAudio);
        Data.Thing.currentScaleId = currentScaleId = Game.scaleSlider.Value;
        Resize(currentScaleId);
    }

    public void Resize(int step)
    {
        // Two resizes at once would pull the same values two ways. The new one goes on from the
        // size reached so far.
        lastRoutine?.Stop();
        lastRoutine = Run(() => ChangeScale(Data.objScales[step], Data.rotButtonScales[step]));
    }

    public void RotateObject(RotDirection direction) => Run(() => RotateInIncriment(direction.Turn));

    public override void Press()
    {
        if (!CanBeDragged)
            return;
        // The slider rests while something is held. Release opens it again.
        Game.scaleSlider.Interactable = false;
        // A thing that is already held is not picked up a second time.
        if (optionType == OptionType.DragDrop && !shouldMove)
        {
            Array.ForEach(Data.Pictures, Game.SetLayerOfOption);
            PickUp();
        }
        shouldMove = true;
    }

    public override void Drag() => CarryTo(Pointer.Position - grabOffset);

    public void CarryTo(Vector2 position)
    {
        if (!IsBeingDragged)
            return;
        if (optionType == OptionType.DragDrop)
        {
            Owner.Position = position;
            return;
        }
        var thing = Data.objToRotate;
        // With the handle above the thing, offsetAngle is 0. Carrying it straight to the left
        // gives 180 - 90 + 0 = 90, a quarter turn.
        thing.Rotation = AngleOf(position - thing.Position) - 90 + offsetAngle;
        int band = RotDirections.BandOf(thing.Rotation);
        // Clicks once for each band that is entered, not at each movement.
        if (band != previousDot)
            audioManagerInstance.PlayAudioClip(Game.scaleAndRotationAudio);
        previousDot = band;
    }

    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        // Comes before base.Release, so that if a drop is checked there, its closing of the slider
        // holds.
        Game.scaleSlider.Interactable = true;
        if (optionType == OptionType.DragDrop)
        {
            base.Release();
            return;
        }
        shouldMove = false;
        // The direction is recorded at once, and the thing then glides from where it was let go to
        // the exact angle.
        Face(RotDirections.Nearest(Data.objToRotate.Rotation));
        RotateObject(rotDirection);
    }

    protected override void Drop(SceneObject? zone) =>
        Game.CheckForDDCorrectAnswer(Owner, zone, sequanceId, rotDirection, currentScaleId);

    /// <summary>
    /// In degrees from -180 to 180, where right is 0 and up is 90.
    /// </summary>
    private static float AngleOf(Vector2 vector) => float.RadiansToDegrees(MathF.Atan2(vector.Y, vector.X));

    private void Face(RotDirection direction)
    {
        Data.Thing.rotDirection = rotDirection = direction;
        // A thing that is off centre is moved to the pose for its direction.
        if (Data.shouldChangePivot)
            Data.objToRotate.LocalPosition = Data.objPoses[(int)direction];
    }

    private async Task ChangeScale(Vector2 size, Vector2 handleSize)
    {
        var (picture, collider) = (Data.objToScale, scaleColl);
        var (fromSize, fromPlace, fromHandleSize) = (picture.Scale, Owner.LocalPosition, Owner.Scale);
        await Change(
            Game.scaleDuration,
            part =>
            {
                picture.Scale = Vector2.Lerp(fromSize, size, part);
                Owner.Scale = Vector2.Lerp(fromHandleSize, handleSize, part);
                Owner.LocalPosition = Vector2.Lerp(fromPlace, vectorToScale * size.X, part);
            }
        );
        // The collider takes its new size in one step, after the blend. At size 1.22 the corner at
        // 0.756 goes to 0.756 * 1.22 / 0.72 = 1.281.
        collider.Points = [.. scalePoints.Select(point => point * size.X * collScaleFactor)];
    }

    private Task RotateInIncriment(float target)
    {
        var thing = Data.objToRotate;
        // The shortest way round, from -180 to 180. From 350 to 0 it gives 10, so the turn runs
        // from -10, the same angle as 350, up to 0.
        float left = MathF.IEEERemainder(target - thing.Rotation, 360);
        return Change(Game.rotationDuration, part => thing.Rotation = target - left * (1 - part));
    }

    /// <summary>Input is closed while the object changes, and stays so if its challenge is over by then.</summary>
    private async Task Change(double seconds, Action<float> step)
    {
        // Kept because the game may move to another challenge during the wait.
        int challenge = Game.ChallengeId;
        Game.CloseOptions();
        await VisualEffetManager.Blend(Owner, seconds, step);
        if (challenge == Game.ChallengeId && !Game.challengeCompleted)
            Game.AcceptOptionInput();
    }
}
