namespace Tembra.App.Framework.Characters;

/// <summary>A figure on the stage that plays animations by name and can be touched.</summary>
public abstract class StageCharacter : Component
{
    /// <summary>Asks for any one of <see cref="CelebrationAnim"/>.</summary>
    public const string Celebration = "celebration";

    /// <summary>Asks for any one of <see cref="AchievementAnim"/>.</summary>
    public const string Achievement = "achievement";

    // Names of the animator's triggers.
    public IReadOnlyList<string> CelebrationAnim { get; init; } = [];
    public IReadOnlyList<string> AchievementAnim { get; init; } = [];

    public void PlayAnimation(string name)
    {
        var choices = name switch
        {
            Celebration => CelebrationAnim,
            Achievement => AchievementAnim,
            _ => [name],
        };
        if (choices.Count > 0)
            FireTrigger(Chance.Pick(choices));
    }

    /// <summary>Sets a trigger, if this figure's animator has it.</summary>
    public void FireTrigger(string trigger)
    {
        if (Owner.Get<Animator>() is { } animator && animator.States.HasTrigger(trigger))
            animator.SetTrigger(trigger);
    }

    /// <summary>A touch, or Enter while the figure has the focus.</summary>
    public void Press()
    {
        if (Owner.IsActive)
            AnnounceTouch();
    }

    protected abstract void AnnounceTouch();

    protected override void OnPress() => Press();
}
