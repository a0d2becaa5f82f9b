namespace Tembra.Games.Sets.Driving;

/// <summary>
/// A child may drive by hand: who pushes the vehicle on has chosen to go, and who pulls it back, to stop. So has she who
/// holds out the sign in the corner to it. Who only touches it has chosen nothing, and is asked again.
/// </summary>
internal sealed class PushedVehicle(Stage stage, SceneObject stop, SceneObject go) : Component
{
    /// <summary>In units. Over less than that, a finger has only slipped.</summary>
    private const float Push = 0.8f;

    private bool isHeld;

    private bool IsShownTheSign =>
        Pointer.LastTarget == StopButtonController.Instance!.stopButton.Owner
        && Owner.IsPulledOnto()
        && stage.CurrentRound?.Right.Object == stop;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
        {
            // Down to the road, for its wheels are pictures of their own.
            var (min, max) = Get<SpriteRenderer>()!.Bounds;
            isHeld = new Bounds(min with { Y = Owner.Position.Y }, max).Contains(Pointer.PressedAt);
        }
        if (Pointer.WentUp && IsShownTheSign)
            PulledAnswer.Take(stop);
        if (!Pointer.WentUp || !isHeld)
            return;
        var way = Pointer.Position - Pointer.PressedAt;
        if (Math.Abs(way.X) > Math.Max(Push, Math.Abs(way.Y)))
            PulledAnswer.Take(way.X > 0 ? go : stop);
        // The driver speaks for himself.
        else if (Pointer.LastTarget is null)
        {
            stage.Game.audioManagerInstance.PlayAudioClip(Sounds.Horn);
            stage.Game.PlayHostPrompt();
        }
    }
}
