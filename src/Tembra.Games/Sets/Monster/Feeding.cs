/*
 * Builds the monster, its crumbs, its exclamation and one stone for each place, then offers every
 * round's choices on those same stones. The constructor does all this without a controller. Write
 * comes afterwards, and once only, because it scales the looks that the constructor has made; it
 * also ties the wrong answers' feedback to the game.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Sets.Monster;

/// <summary>A hungry monster, and the number stones that it is offered in each round.</summary>
public sealed class Feeding
{
    private readonly Stage stage;

    /// <param name="places">Of the stones' middles.</param>
    public Feeding(Stage stage, Hue fur, Vector2 feet, float scale, float stoneSize, params Vector2[] places)
    {
        this.stage = stage;
        var mouth = feet + scale * Drawn.Step(0, -98);
        // Placed so that adding Mouth, as the controller does when it throws a stone, gives the
        // mouth again: a mouth at (3, 1) puts the monster at (3, -1.6).
        Monster = new SceneObject("Monster", stage.Play) { Position = mouth - NumberStoneController.Mouth };
        stage
            .Prop(Mounting.Resized(Monsters.Of(fur), scale), feet, parent: Monster)
            .Animated(Motions.Breathe, RockArt.Chewing);
        Crumbs = stage.Crumbs(mouth);
        Exclamation = stage
            .Prop(
                Holders.SpeechBubble.With(Lettering.Of("!", Palette.Red)),
                feet + scale * new Vector2(1.7f, 2.9f),
                size: 1.7f,
                order: 20
            )
            .Hidden();
        Stones = [.. places.Select(Stone)];
        foreach (var round in stage.Rounds)
        {
            // Offering comes first, as it gives the round the options that the next line and Write
            // rely on.
            Offer(round, stoneSize);
            round.Right.ShowsOnBelly(feet, scale);
        }
    }

    public SceneObject Monster { get; }
    public SceneObject Crumbs { get; }
    public SceneObject Exclamation { get; }
    public List<SceneObject> Stones { get; }

    public void Write(NumberStoneController game)
    {
        // Multiplies the look by the scale that ResetNumberStones gives the stone itself, so a
        // second call would shrink or enlarge it twice.
        foreach (var round in stage.Rounds)
            round.Options.ForEach(option => option.Look = option.Look!.Scaled(game.StoneScale));
        stage.Controller(game);
        (stage.HowToPlay, stage.RevealOptions) = (Patter.TapIt, game.ResetNumberStones);
        // Half a second after the exclamation appears, PlaySetupAudio lets the child try again,
        // before the feedback has ended.
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => !option.IsRight))
            option.Feedback.Before.Show(Exclamation).Wait(0.5).Signal(game.PlaySetupAudio);
    }

    private SceneObject Stone(Vector2 place)
    {
        // The parent stands exactly at the place, so the controller can bring an eaten stone back
        // by setting its local position to zero.
        var stone = stage.Prop(
            Holders.Stone,
            place,
            parent: new SceneObject("Place of a stone", stage.Play) { Position = place }
        );
        stone.Add(PolygonCollider.Around(stone.Picture().Sprite!));
        return stone.AsOption().Unseen().Hidden();
    }

    private void Offer(StagedRound round, float size)
    {
        var choices = round.Mixed(Stones.Count);
        // The looks are made together for the whole round, then paired by order with stones and
        // choices.
        var looks = Mounting.All([.. choices.Select(choice => choice.Picture)], _ => Holders.Stone);
        foreach (var (stone, choice, look) in Stones.Zip(choices, looks))
        {
            var option = round.Offer(stone, choice, round.Lesson.Right.Contains(choice));
            option.Data.optionSprite = look.Whole.Fitted(size, size);
            (option.Look, option.Home) = (look with { Whole = option.Data.optionSprite }, stone.Position);
        }
        // The turn names the right stone and one wrong one, so a round without a wrong option
        // fails here.
        round.Turns.Add(
            new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
        );
    }
}
