/*
 * Swaps the eye sprite to shut when the waiting time is over, schedules its reopening, and draws a
 * new wait.
 */
namespace Tembra.Games.Assessment.Game920;

/// <summary>Shuts a jellyfish's eyes for a moment every few seconds.</summary>
public sealed class JellyFishEyeBlink : Component
{
    public const string Eyes = "Eyes";
    public const string Open = "Open";
    public const string Close = "Close";

    private const double ShutTime = 0.2;

    private float waitTimeToBlink = 4;
    private double lastBlinkTime;

    private SpriteResolver eyeSprite => Owner.Require<SpriteResolver>();

    /// <summary>
    /// Counts the first wait of 4 seconds from creation, not from time zero.
    /// </summary>
    protected override void OnCreate() => lastBlinkTime = Clock.Time;

    protected override void OnUpdate()
    {
        if (Clock.Time - lastBlinkTime <= waitTimeToBlink)
            return;
        eyeSprite.Set(Eyes, Close);
        // The next wait of 2 to 5 seconds starts at the shutting, well beyond the 0.2 seconds
        // until reopening.
        After(ShutTime, OpenEyes);
        (waitTimeToBlink, lastBlinkTime) = (Chance.Range(2f, 5f), Clock.Time);
    }

    private void OpenEyes() => eyeSprite.Set(Eyes, Open);
}
