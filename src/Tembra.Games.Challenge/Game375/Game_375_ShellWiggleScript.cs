namespace Tembra.Games.Challenge.Game375;

/// <summary>Lies over a shell in the sand, which wiggles whenever it is tapped.</summary>
public sealed class Game_375_ShellWiggleScript : Component, IKeyboardTarget
{
    public const string Wiggle = "Wiggle";

    public void Tap() => Owner.Parent!.Require<Animator>().SetTrigger(Wiggle);

    protected override void OnTap() => Tap();
}
