namespace Tembra.Games.Guided.Game343;

/// <summary>
/// Two baskets of fruit with numbered tabs. Challenge 2 lights their rows up, and challenge 3 the surplus after a
/// mistake.
/// </summary>
public sealed class GP_Game_343_ChallengeController : GuidedController
{
    /// <summary>The fruits of challenge 2's left basket that have a partner in the right one.</summary>
    public const int MatchedFruits = 13;

    /// <summary>The fruits in the last row of either basket of challenge 2.</summary>
    public const int Columns = 3;

    private const double FadeTime = 0.3;

    /// <summary>What both baskets have alike can still be counted.</summary>
    private const float Matched = 0.3f;

    public required SceneObject leftTab;
    public required SceneObject rightTab;

    // By challenge.
    public required Sprite[] leftTabNo;

    public required Sprite[] rightTabNo;
    public required SceneObject[] secondOppBasketObj;
    public required SceneObject[] thirdOppBasketObj;
    public required SceneObject[] secondoppLeftBasketFruits;
    public required SceneObject[] thirdOppLeftBasketHighlight;

    // By row.
    public required SceneObject[][] secondOppLeftBasketRowHighlight;

    public required SceneObject[][] secondOppRightBasketRowHighlight;
    private int columnNo;
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    public void BasketObjFadeIn() => FadeAll(ByChallenge(secondOppBasketObj, thirdOppBasketObj), 1);

    public void BasketObjFadeOut() => FadeAll(ByChallenge(secondOppBasketObj, thirdOppBasketObj), 0);

    /// <summary>Once the baskets have been compared, only the surplus stays bright.</summary>
    public void DeactivateLeftBasketObj() => FadeAll(ByChallenge(secondoppLeftBasketFruits, []), Matched);

    public void ReactivateMoreFruits()
    {
        var surplus = ByChallenge(secondoppLeftBasketFruits[MatchedFruits..], thirdOppLeftBasketHighlight);
        Array.ForEach(surplus, thing => thing.Active = true);
        FadeAll(ByChallenge(surplus, []), 1);
    }

    /// <param name="rowId">From 1. The last row lights up one fruit a call.</param>
    public void ActivateLeftBasketObj(int rowId) => LightUp(secondOppLeftBasketRowHighlight, rowId);

    /// <inheritdoc cref="ActivateLeftBasketObj"/>
    public void ActivaterightBasketObj(int rowId) => LightUp(secondOppRightBasketRowHighlight, rowId);

    public void DeactivateRightBasketObj()
    {
        foreach (var highlight in secondOppRightBasketRowHighlight.SelectMany(row => ByChallenge(row, [])))
            highlight.Active = false;
    }

    protected override void OnChallengeStarting(int challenge) =>
        (leftTab.Picture().Sprite, rightTab.Picture().Sprite) = (leftTabNo[challenge - 1], rightTabNo[challenge - 1]);

    protected override void OnWrong(Answer answer)
    {
        if (ChallengeId == 3)
            ReactivateMoreFruits();
    }

    protected override void OnQuestionClearing(int challenge) => BasketObjFadeOut();

    protected override void OnChallengeEnding(int challenge) =>
        Array.ForEach(thirdOppLeftBasketHighlight, glow => glow.Active = false);

    private SceneObject[] ByChallenge(SceneObject[] second, SceneObject[] third) =>
        ChallengeId switch
        {
            2 => second,
            3 => third,
            _ => [],
        };

    private void FadeAll(SceneObject[] things, float alpha) =>
        Array.ForEach(things, thing => Fade(thing, alpha, FadeTime));

    private void LightUp(SceneObject[][] rows, int rowId)
    {
        if (ChallengeId != 2 || rows.ElementAtOrDefault(rowId - 1) is not { } row)
            return;
        if (rowId < rows.Length)
        {
            Array.ForEach(row, highlight => highlight.Active = true);
            return;
        }
        row[columnNo].Active = true;
        columnNo = (columnNo + 1) % Columns;
    }
}
