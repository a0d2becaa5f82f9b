namespace Tembra.Games.Kit;

/// <summary>Makes an object with a collider do something when tapped, by pointer or by keyboard.</summary>
public class Tappable : Component, IKeyboardTarget
{
    public Action? Tapped { get; set; }

    /// <summary>When it can be tapped; always, if not given. The keyboard passes it by at other times.</summary>
    public Func<bool>? When { get; set; }

    /// <summary>Null for a game that answers the tap with a sound of its own.</summary>
    public AudioClip? Sound { get; set; } = Sounds.Tap;

    public virtual bool IsPartOfTheTask => true;

    public virtual bool IsOpen => When?.Invoke() != false;

    public void Tap()
    {
        if (!IsOpen)
            return;
        if (Get<Animator>() is null)
            Owner.Play(Motions.Squash);
        World.Find<AudioManager>()?.PlayAudioClip(Sound);
        Act();
    }

    protected virtual void Act() => Tapped?.Invoke();

    protected sealed override void OnTap() => Tap();
}
