using Tembra.Art.Effects;
using Tembra.Art.Sound;

namespace Tembra.App.Framework.Rewards;

/// <summary>One kind of reward: its particles and its sound.</summary>
public sealed record RewardEffect(Effect Particles, AudioClip? Sound)
{
    /// <summary>Every reward that a game can draw from.</summary>
    public static readonly IReadOnlyList<RewardEffect> All =
    [
        .. Fx.Rewards.Select(burst => new RewardEffect(burst, SoundOf(burst))),
    ];

    private static AudioClip SoundOf(Effect burst) =>
        burst == Fx.Bubbles ? Sounds.Bubbles
        : burst == Fx.StarBurst || burst == Fx.Firework ? Sounds.Star
        : burst == Fx.Hearts || burst == Fx.Balloons ? Sounds.Magic
        : Sounds.Sparkle;
}
