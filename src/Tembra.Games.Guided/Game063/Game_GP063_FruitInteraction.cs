using Tembra.Games.Guided.Sets.FruitCounting;

namespace Tembra.Games.Guided.Game063;

/// <summary>Four fruits are counted in every round. The game's own prompt is the one for the counting.</summary>
public sealed class Game_GP063_FruitInteraction : FruitCounter
{
    public const int Fruits = 4;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    protected override int FruitsToCount => Fruits;

    public override void PlayMessagePrompt()
    {
        if (!canTouchFruits)
        {
            base.PlayMessagePrompt();
            return;
        }
        PlayOwnPrompt();
    }
}
