/*
 * Sorts what can be touched on a stage into options and extras, tags each for tapping or dragging
 * by the moves in the stage's key, and hands the keyboard one list per phase. As each round is
 * prepared, its focus graph is built again from the positions of that moment.
 */
namespace Tembra.Games.Mechanics;

/// <summary>
/// Lets the keyboard reach everything that a child can use: options, and a game's own input components.
/// </summary>
internal static class KeyboardStaging
{
    public static void AddTo(Stage stage)
    {
        // A way without a brush makes a drag; OfType drops the null of a turn without a wrong
        // move.
        var dragged = stage
            .Key.All.SelectMany(turn => (Move?[])[turn.Right, turn.Wrong])
            .OfType<Move>()
            .Where(move => move is { Way: not null, Brush: null })
            .Select(move => move.Thing)
            .ToHashSet();
        var options = stage.Each(round => round.Data.optionInfoHolder.ConvertAll(option => option.interactionObject));
        var anyOption = options.SelectMany(things => things).ToHashSet();
        var extras = World
            .FindAll<IKeyboardTarget>(includeInactive: true)
            .Select(target => ((Component)target).Owner)
            .Where(thing =>
                thing.Scene == stage.Play.Scene
                && thing.Get<Collider>() is not null
                && thing.Tag != Scenery.PointerOnly
                && !anyOption.Contains(thing)
            )
            .Distinct()
            .ToList();

        // A tag set beforehand stays. In a drag game, an option that no turn names still counts as
        // draggable.
        foreach (var option in anyOption.Where(option => option.Tag == ""))
            option.Tag =
                dragged.Contains(option) || (stage.Rules.IsDragGame && !IsTapped(option))
                    ? FocusTags.GameOptionsDD
                    : FocusTags.GameOptionsOS;
        foreach (var extra in extras.Where(extra => extra.Tag == ""))
            extra.Tag =
                dragged.Contains(extra) || extra.Get<IDraggable>() is not null
                    ? FocusTags.ExtraOptionsDD
                    : FocusTags.ExtraOptionsOS;

        // Indexed by round number, which starts at 1: three rounds give five lists, with extras
        // alone at 0 and 4.
        List<SceneObject>[] stages = [extras, .. options.Select(things => things.Concat(extras).ToList()), extras];
        var manager = KeyboardRig.Add(
            stage.Keyboard,
            dragged.Count > 0 ? KeyHints.ForDragging : KeyHints.ForChoosing,
            stages
        );

        // Things take their places only as their round opens.
        foreach (var round in stage.Rounds)
        {
            // What the graph holds besides options and extras, kept here because the rebuilt graph
            // would otherwise lose it.
            var fixtures = manager.currentChallenge[round.Number].Objects.Except(stages[round.Number]).ToList();
            round.Prepare(() =>
                manager.currentChallenge[round.Number] = FocusGraph.FromPositions(stages[round.Number], fixtures)
            );
        }

        bool IsTapped(SceneObject option) =>
            stage.Key.All.Any(turn => turn.Right.Thing == option || turn.Wrong?.Thing == option);
    }
}
