namespace Tembra.Games.Guided.Sets.TwoSides;

/// <summary>
/// Writes the rounds of a game in which one thing at a time is dragged to the left or the right group.
/// </summary>
public static class SideSortingStaging
{
    /// <summary>The side on which a round's thing belongs: 0 left, 1 right.</summary>
    public static int SideOf(this Stage stage, StagedRound round) =>
        round.Lesson.Right[0].Value.Equals(((TwoGroups)stage.Scene.Lesson).Both[0]) ? 0 : 1;

    /// <summary>How many earlier rounds' things have gone to the same side.</summary>
    public static int PlaceOnSide(this Stage stage, StagedRound round) =>
        stage.Rounds.Take(round.Index).Count(earlier => stage.SideOf(earlier) == stage.SideOf(round));

    /// <param name="zones">Left and right.</param>
    /// <param name="placed">Shows the thing in its group; null where the controller does that.</param>
    public static void SortsInto(
        this Stage stage,
        StagedRound round,
        SceneObject thing,
        SceneObject[] zones,
        SceneObject? placed
    )
    {
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay ??= new Line("Drag it to its group.", "Arrastra el dibujo a su grupo.");
        var (side, option) = (stage.SideOf(round), round.Offer(thing, round.Lesson.Right[0], isRight: true));
        option.DropsOn(zones, zones[side], placed, round.Correction(round.Lesson.Wrong[0].Naming));
        option.Record.targetObjData =
        [
            .. option.Record.targetObjData.OrderBy(target => target.targetObject != zones[0]),
        ];
        option.Data.shouldStayVisible = false;
        round.Turns.Add(new Turn(Move.Drag(thing, zones[side]), Move.Drag(thing, zones[1 - side])));
    }
}
