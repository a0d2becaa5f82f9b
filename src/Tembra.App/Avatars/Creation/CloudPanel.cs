/*
 * Shows a grid of heads on clouds and records the first one clicked as Answer. The owner calls
 * Appear, polls Answer, then calls Exit and removes the panel after the clouds have shrunk. Both
 * animations run through PopAll, which returns at once and leaves the timing to the caller.
 */
using Tembra.Art.Effects;
using Tembra.Art.Sound;
using Tembra.Art.Things;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Creation;

/// <summary>
/// One question of avatar creation: clouds that pop up one by one, each with a head on it, and take one answer.
/// </summary>
public sealed class CloudPanel : Grid
{
    private const float CloudWidth = 216;
    private const float CloudHeight = 204;
    private const double Stagger = 0.5;
    private const double PopTime = 0.3;
    private const float PopVolume = 0.35f;

    private readonly PictureButton[] clouds;

    /// <param name="kind">Names the clouds, with their numbers.</param>
    public CloudPanel(string kind, IEnumerable<Sprite> heads, int columns)
    {
        Sprite[] pictures = [.. heads];
        // Over two rows the clouds keep their plain size; otherwise fewer columns make them
        // larger. Ten heads in 5 columns give 1.1 * 5 / 5 = 1.1, eleven give 1, and six in 3
        // columns give 1.1 * 5 / 4 = 1.375.
        var size = pictures.Length > 2 * columns ? 1 : 1.1f * 5 / Math.Max(4, columns);
        clouds = [.. pictures.Select((head, index) => Cloud($"{kind} {index}", head, size, index))];
        (Columns, Gap, CellWidth, Justify) = (columns, 6, CloudWidth * size, Align.Center);
        (Anchor, Offset, Width) = (Anchor.Center, new Vector2(0, -30), columns * (CloudWidth * size + Gap));
        Children = clouds;
    }

    /// <summary>The cloud that was tapped first. Later taps count for nothing.</summary>
    public int? Answer { get; private set; }

    public void Appear()
    {
        // Needs at least one head, as the first cloud takes the focus.
        Focus.Select(clouds[0]);
        foreach (var cloud in clouds)
            cloud.Picture.Owner.Scale = Vector2.Zero;
        PopAll(1, Ease.OutBack, Sounds.Pop);
    }

    public void Exit()
    {
        Focus.Select(null);
        PopAll(0, Ease.InBack, Sounds.Tap);
    }

    private PictureButton Cloud(string name, Sprite head, float size, int index)
    {
        var cloud = new PictureButton(name, OnCloud(head), CloudWidth * size, CloudHeight * size);
        cloud.Clicked = () =>
        {
            if (Answer is not null)
                return;
            // The position among the heads given to the constructor, which the caller uses to look
            // up its choice.
            Answer = index;
            Fx.Sparkle.InFront.PlayAt(cloud.Owner.Position, scale: 1.3f);
            cloud.Picture.Owner.ScaleTo(1.2f, PopTime).Ease(Ease.OutBack);
        };
        return cloud;
    }

    private static Sprite OnCloud(Sprite head) =>
        Composed.Painted(
            $"{head.Name} on a cloud",
            CloudWidth,
            CloudHeight,
            canvas =>
            {
                canvas.DrawFitted(Holders.Cloud, Composed.Around(0, 30, CloudWidth, CloudHeight));
                canvas.DrawFitted(head, Composed.Around(0, -9, 186, 186));
            }
        );

    private void PopAll(float scale, Ease ease, AudioClip sound) =>
        StartRoutine(async () =>
        {
            foreach (var cloud in clouds)
            {
                // Not awaited, so the pops overlap: ten clouds start 0.05 seconds apart and each
                // takes 0.3. The whole stagger stays at half a second however many there are.
                _ = cloud.Picture.Owner.ScaleTo(scale, PopTime).Ease(ease);
                uiController?.PlayOneShotAudio(sound, PopVolume * GameVolume.Level);
                await Wait.RealSeconds(Stagger / clouds.Length);
            }
        });
}
