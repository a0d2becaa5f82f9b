namespace Tembra.Games.Sets.HandLed;

public static class BigOptionStaging
{
    /// <summary>Lists a picture as the last option of every round, for the controller to dress. It is no answer.</summary>
    public static void BigOption(this Stage stage, SceneObject thing, IReadOnlyList<Sprite> byRound)
    {
        thing.Tag = Scenery.PointerOnly;
        foreach (var round in stage.Rounds)
        {
            var big = new OptionDataContainer { interactionObject = thing };
            var data = big.interactionOptionData;
            (data.optionId, data.optionSprite, data.overrideFadingSprites) = (
                HandLedController.BigOption,
                byRound[round.Index],
                []
            );
            round.Data.optionInfoHolder.Add(big);
        }
    }
}
