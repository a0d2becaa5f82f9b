namespace Tembra.Games.Kit.Moves;

public static class CarryingHands
{
    /// <summary>
    /// A holder, in which a hidden hand carries each round's first loose thing to a place, over and over.
    /// </summary>
    public static SceneObject CarryingHand(this Stage stage, SceneObject place, Func<StagedRound, SceneObject> first)
    {
        var (hand, start) = (new SceneObject("Tutorial hand"), new SceneObject("Start of the hand"));
        DemoHand.Repeating(Move.Drag(start, place)).Reparent(hand);
        foreach (var round in stage.Rounds)
            round.Prepare(() => start.Position = first(round).Position);
        return hand;
    }

    /// <summary>The hand in a holder.</summary>
    public static SceneObject Hand(this SceneObject holder) => holder.Part(DemoHand.PartName);

    /// <summary>A hidden hand that bobs over whichever point it is put at.</summary>
    public static SceneObject PointingHand(this Stage stage)
    {
        var hand = new SceneObject("Pointing hand", stage.Play);
        stage
            .Prop(Controls.PointingHand, new Vector2(0.2f, -0.5f), parent: hand)
            .Animated(Motions.Bounce)
            .Picture()
            .SortingLayer = SortingLayer.Effects;
        return hand.Hidden();
    }
}
