namespace Tembra.Games.Challenge.Sets.ZoneSorting;

/// <summary>Something to sort, the group that it belongs to, and what is said about it.</summary>
public sealed record SortedThing(Thing Thing, int Group, Line Narration, Line Correction);

/// <summary>Sets out what a <see cref="ZoneSortingController"/> sorts.</summary>
public static class ZoneSortingStaging
{
    extension(Stage stage)
    {
        /// <summary>A section that is spoken when something is tapped.</summary>
        public Section Narration(Line line)
        {
            var section = stage.Rounds[0].Section("narration", game => game.PromptFinished);
            section.Speech.Say(line);
            return section;
        }

        /// <summary>Makes a prop tell about itself. It takes no tap until the controller lets it.</summary>
        public SceneObject Obstacle(SceneObject prop, Line line, Func<double, NarratingObstacle> script)
        {
            var section = stage.Narration(line);
            section.Before.Play(prop, Motions.Pulse);
            prop.Touchable().Require<Collider>().Enabled = false;
            return prop.Add(script(section.Start)).Owner;
        }

        /// <summary>Offers the things, the first in the slots, with a turn each.</summary>
        /// <returns>Those that come in later.</returns>
        public SceneObject[] OfferToSort(
            IReadOnlyList<SortedThing> things,
            IReadOnlyList<SceneObject> groups,
            IReadOnlyList<Vector2> slots,
            Func<Thing, Sprite> look,
            Func<double, NarratingOption> script
        )
        {
            var round = stage.Rounds[0];
            var waiting = new SceneObject("Waiting", stage.Play).Hidden();
            stage.OwnSubjects();
            stage.NeverFadesOptions();
            (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.NoTimeout);
            stage.Rules.canClickDuringWrongAnswerPrompt = true;

            foreach (var (index, thing) in things.Index())
            {
                var parent =
                    index < slots.Count ? new SceneObject("Slot", round.Group) { Position = slots[index] } : waiting;
                var prop = stage
                    .Prop(look(thing.Thing), parent.Position, parent: parent)
                    .AsOption(script(stage.Narration(thing.Narration).Start))
                    .OnPlate();
                var correction = stage.Narration(thing.Correction).Start;
                round.Offer(prop, Choices.Of(thing.Thing), isRight: true).Record.targetObjData =
                [
                    .. groups.Select(
                        (group, place) =>
                            new TargetObjData
                            {
                                targetObject = group,
                                isCorrectTarget = place == thing.Group,
                                targetObjIntTime = correction,
                            }
                    ),
                ];
                round.Turns.Add(
                    new Turn(
                        Move.Drag(prop, groups[thing.Group]),
                        Move.Drag(prop, groups[(thing.Group + 1) % groups.Count])
                    )
                );
            }
            return [.. waiting.Children];
        }
    }

    /// <summary>A place for one thing, which is shown there at that part of its size.</summary>
    public static DropZone ZoneAt(this SceneObject group, Vector2 offset, float scale)
    {
        var spot = new SceneObject("Spot", group) { Position = group.Position + offset, Scale = new(scale) };
        return new(new SceneObject("Zone", spot) { Scale = new(1 / scale) });
    }
}
