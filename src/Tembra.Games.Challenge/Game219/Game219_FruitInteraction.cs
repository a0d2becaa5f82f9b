namespace Tembra.Games.Challenge.Game219;

/// <summary>A fruit that jumps whenever it is pressed. That is no answer.</summary>
public sealed class Game219_FruitInteraction : Component
{
    public const string Trigger = "fruit";

    public required SceneObject fruit;

    protected override void OnPress()
    {
        fruit.Require<Animator>().SetTrigger(Trigger);
        StaticGameValues.StampTouch();
    }
}
