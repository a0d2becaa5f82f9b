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

    /// <summary>Comes once the story has been told, so that no quick child misses that, and leads on from it.</summary>
    public void EndsIntro(Stage stage, Line task, Section next)
    {
        Leads(stage, stage.Intro, stage.Intro.After, next, stage.Key.Intro);
        stage.Intro.After.Say(task);
        stage.Intro.End = IntroReminder.On(stage, task, isDone: () => false).AwaitChild;
    }

    /// <summary>Comes after the last round, and leads over a section to the ending.</summary>
    /// <returns>The section in which the child is invited to tap it.</returns>
    public Section BeginsEnding(Stage stage, Line invitation, Section next)
    {
        var encore = stage.InvitesAfterwards(invitation);
        Leads(stage, encore, encore.Before, next, stage.Key.Ending);
        next.Then(stage.Ending);
        return encore;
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

    /// <summary>The first section stands still until a tap has led to the other.</summary>
    private void Leads(Stage stage, Section from, Steps entrance, Section to, List<Turn> turns)
    {
        entrance.Show(Owner);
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
}
