namespace Tembra.App.Framework.Effects;

/// <summary>
/// Wiggles objects for a component. A wiggle that is stopped or replaced leaves its object as it stood.
/// </summary>
public sealed class Wiggler(Component owner)
{
    public const double ShakeTime = 0.4;
    public const double RockTime = 1;

    private const int Cycles = 2;
    private const float Tilt = 6;
    private const double SwingTime = 0.2;

    private readonly Dictionary<SceneObject, (Routine Routine, float Angle, bool Endless)> running = [];

    /// <summary>A short shake, as for a wrong answer or to point something out.</summary>
    public void Shake(SceneObject? target, double seconds = ShakeTime, int cycles = Cycles) =>
        Start(target, seconds, cycles, endless: false);

    /// <summary>
    /// A quicker wiggle: once to the left, to the right and upright again. The object takes no touch meanwhile.
    /// </summary>
    public void Swing(SceneObject? target)
    {
        if (target.IsAlive())
            owner.StartRoutine(() => SwingOnce(target));
    }

    /// <summary>Rocks an object until it is stopped, as a hint.</summary>
    public void Rock(SceneObject? target, double seconds = RockTime) => Start(target, seconds, Cycles, endless: true);

    /// <summary>Sets an object rocking, or stills one that rocks.</summary>
    public void Toggle(SceneObject target, double seconds = RockTime)
    {
        if (Rocks(target))
            Stop(target);
        else
            Rock(target, seconds);
    }

    /// <summary>Whether an object still rocks, and has not been wiggled in another way since.</summary>
    public bool Rocks(SceneObject target) => running.TryGetValue(target, out var wiggle) && wiggle.Endless;

    public void Stop(SceneObject target)
    {
        if (!running.Remove(target, out var wiggle) || !wiggle.Routine.IsRunning)
            return;
        wiggle.Routine.Stop();
        if (target.IsAlive())
            target.Rotation = wiggle.Angle;
    }

    public void StopAll() => Array.ForEach([.. running.Keys], Stop);

    public void StopRocking() => Array.ForEach([.. running.Keys.Where(Rocks)], Stop);

    private static async Task SwingOnce(SceneObject target)
    {
        var collider = target.Require<Collider>();
        collider.TakesPointer = false;
        await target.RotateTo(Tilt, SwingTime / 4).Ease(Ease.Linear);
        await target.RotateTo(-Tilt, SwingTime / 2).Ease(Ease.Linear);
        await target.RotateTo(0, SwingTime / 4).Ease(Ease.Linear);
        collider.TakesPointer = true;
    }

    private void Start(SceneObject? target, double seconds, int cycles, bool endless)
    {
        if (!target.IsAlive())
            return;
        Stop(target);
        float rest = target.Rotation;
        running[target] = (
            owner.StartRoutine(() => VisualEffetManager.WiggleOption(target, seconds, cycles, endless)),
            rest,
            endless
        );
    }
}
