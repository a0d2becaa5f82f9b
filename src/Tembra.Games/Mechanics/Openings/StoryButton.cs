namespace Tembra.Games.Mechanics;

/// <summary>A button that moves the story on: a tap has its reward, jumps the timeline and locks the button.</summary>
public abstract class StoryButton : InteractionManager
{
    private const float Size = 1.8f;
    private const double LingerTime = 0.5;

    public Collider interactionButtonCollider => Owner.Require<Collider>();

    /// <summary>Where a tap sends the timeline now.</summary>
    protected abstract double NextTime { get; }

    /// <summary>Puts it on the stage, hidden.</summary>
    public void PlaceOn(Stage stage, Sprite face, Vector2 at)
    {
        var button = stage.Prop(face, at, Size, order: 40).Animated(Motions.Breathe).Hidden();
        button.Add(new CircleCollider { Radius = Size / 2 });
        button.Add(this);
    }

    /// <summary>Shows it during a section, which then stands still until the tap has led to the next.</summary>
    public void Leads(Stage stage, Section from, Section to, List<Turn> turns)
    {
        from.Before.Show(Owner);
        from.End = stage.Game.PauseTimeline;
        to.Before.Wait(LingerTime).Hide(Owner);
        turns.Add(
            new Turn(Move.Tap(Owner))
            {
                When = () =>
                    IterationScript.HasLiveCollider(Owner) && stage.Game.timeLineControllerInstance.isTimelinePaused,
            }
        );
    }

    public override void Tap()
    {
        if (!interactionButtonCollider.Enabled)
            return;
        PlayPressEffect();
        challengeControllerInstance.JumpToSpecificTime(NextTime);
        OnButtonTouched();
    }

    protected virtual void OnButtonTouched()
    {
        challengeControllerInstance.PlayRewardAt(Owner.Position);
        interactionButtonCollider.Enabled = false;
    }
}
