namespace Tembra.Games.Named.Birthday;

/// <summary>Makes a tap on a balloon an answer or, at the party that ends the game, a pop.</summary>
public sealed class BirthdayInteraction : Component, IKeyboardTarget
{
    public int myID;
    public bool isEndGame;

    /// <summary>The trigger that pops a balloon of the party.</summary>
    public string EndAnimation = "";

    private BirthdayGameManager birthdayManager = null!;

    public void Tap()
    {
        if (!birthdayManager.readyForAnswer || !Owner.Require<Collider>().Enabled)
            return;
        if (isEndGame)
            birthdayManager.EndGameAnimation(Owner, EndAnimation);
        else
            birthdayManager.OptionClicked(myID);
    }

    protected override void OnCreate() => birthdayManager = World.Find<BirthdayGameManager>()!;

    protected override void OnRelease() => Tap();
}
