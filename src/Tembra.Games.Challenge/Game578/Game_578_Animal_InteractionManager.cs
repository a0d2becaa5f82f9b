namespace Tembra.Games.Challenge.Game578;

/// <summary>An animal, which calls at a tap at any time. A bird hops too.</summary>
public sealed class Game_578_Animal_InteractionManager : Tappable
{
    public const string Hop = "Hop";

    public Game_578_Animal_InteractionManager() => Tapped = AnimatorPlayer;

    public override bool IsPartOfTheTask => false;

    private void AnimatorPlayer() => Get<Animator>()?.SetTrigger(Hop);
}
