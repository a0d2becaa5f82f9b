using Tembra.Games.Guided.Sets.FruitCounting;

namespace Tembra.Games.Guided.Game100;

/// <summary>
/// Each round has its own number of fruits to count. The game's own prompt is the one for the question.
/// </summary>
public sealed class Game_GP100_FruitInteraction : FruitCounter
{
    /// <summary>By round.</summary>
    public required int[] fruitCount;

    /// <summary>This round's fruits have all been counted.</summary>
    public bool FruitCounted;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    /// <summary>Whoever is not sure of the answer may count again, and is then asked again.</summary>
    public override bool CountsFruits => base.CountsFruits || (FruitCounted && StaticGameValues.CanClickGameOptions);

    protected override int FruitsToCount => fruitCount[opportunityCount];

    public override void ResetFruitCount()
    {
        base.ResetFruitCount();
        FruitCounted = false;
    }

    public override void PlayMessagePrompt()
    {
        if (FruitCounted)
        {
            PlayOwnPrompt();
            CloseOptions();
            return;
        }
        base.PlayMessagePrompt();
    }

    protected override void OnAnswer(Answer answer) => DeselectFruits();

    protected override void OnLost(int challenge) => DeselectFruits();

    protected override void FinishCounting()
    {
        FruitCounted = true;
        CloseOptions();
        base.FinishCounting();
    }

    protected override void DeselectFruits()
    {
        selectedFruits.ForEach(fruit => fruit.Require<Collider>().Enabled = true);
        fruitSelected = 0;
        base.DeselectFruits();
    }
}
