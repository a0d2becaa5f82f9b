namespace Tembra.App.Framework.Rewards;

/// <summary>Celebrates a right answer with a burst of particles and its sound, chosen anew each time.</summary>
public abstract class RewardPlayer : Component
{
    /// <summary>
    /// Plays one effect at each of <see cref="rewardsPositions"/>, instead of one at the given point.
    /// </summary>
    public bool playMultipleRewardsAtOnce;

    public List<SceneObject> rewardsPositions = [];

    /// <summary>Stretches the area in which the particles are born.</summary>
    public Vector2 scaleOfRewardShape = Vector2.One;

    /// <summary>The size of the particles, in percent of the effect's own.</summary>
    public float percentageScaleOfObject = 100;

    public SortingLayer sortingLayer = SortingLayer.Celebration;
    public int orderInLayer = 100;

    /// <summary>The effect repeats, and a single one is kept until <see cref="DestroyRewardAnimations"/>.</summary>
    public bool isLooping;

    private readonly List<SceneObject> listOfObjectToDestroy = [];

    private bool PlaysMany => playMultipleRewardsAtOnce && rewardsPositions.Count > 0;

    /// <summary>The effects that may be chosen.</summary>
    public abstract IReadOnlyList<RewardEffect> InUseRewardList();

    /// <summary>Plays, and clears the effects away once they have run.</summary>
    public void PlayRewardsWithAsync(Vector2 position)
    {
        PlayRewardsWithoutAsync(position);
        if (listOfObjectToDestroy.Count == 0 || (isLooping && !PlaysMany))
            return;
        SceneObject[] effects = [.. listOfObjectToDestroy];
        After(effects.Max(LengthOf), () => Array.ForEach(effects, effect => effect.Destroy()));
    }

    /// <summary>Plays, and leaves the clearing to <see cref="DestroyRewardAnimations"/>.</summary>
    public void PlayRewardsWithoutAsync(Vector2 position)
    {
        listOfObjectToDestroy.Clear();
        var choices = InUseRewardList();
        if (choices.Count == 0)
            return;
        foreach (var place in PlaysMany ? rewardsPositions.Select(mark => mark.Position) : [position])
            listOfObjectToDestroy.Add(SceneObject.Build(() => Spawn(Chance.Pick(choices), place)));
    }

    /// <summary>Removes the effects of the last play.</summary>
    public void DestroyRewardAnimations()
    {
        listOfObjectToDestroy.ForEach(effect => effect.Destroy());
        listOfObjectToDestroy.Clear();
    }

    private SceneObject Spawn(RewardEffect reward, Vector2 position)
    {
        var effect = new SceneObject("Reward") { Position = position };
        reward.Particles.Create(effect);

        foreach (var particles in effect.GetAllInChildren<ParticleEmitter>())
            CommonMethod(particles);
        effect.Add(
            new AudioSource
            {
                Clip = reward.Sound,
                Volume = GameVolume.Level,
                PlayOnEnable = true,
            }
        );
        return effect;
    }

    private void CommonMethod(ParticleEmitter particles)
    {
        particles.Size = (CalculateSize(particles.Size.Min), CalculateSize(particles.Size.Max));
        particles.Area *= scaleOfRewardShape;
        (particles.SortingLayer, particles.Order) = (sortingLayer, orderInLayer);
        (particles.Loops, particles.PlaysOnEnable) = (isLooping, true);
    }

    private float CalculateSize(float size) => size * percentageScaleOfObject / 100;

    /// <summary>The life of the longest-lived particle, but never less than the sound.</summary>
    private static float LengthOf(SceneObject effect) =>
        effect
            .GetAllInChildren<ParticleEmitter>()
            .Select(particles => particles.Lifetime.Max)
            .Append(effect.Get<AudioSource>()?.Clip?.Length ?? 0)
            .Max();
}
