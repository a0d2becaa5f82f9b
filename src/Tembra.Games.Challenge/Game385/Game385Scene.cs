/*
 * Sets up a hiding game: a map pegged to a rope, photos to choose from, and a card that shows who
 * is hiding. The rounds share one map, one card and one controller, so each round has to renew
 * them: its Prepare step paints the card, and the controller swaps the map when the options are
 * shown. The round's timeline then signals the controller to bring the card in, add the twinkle
 * and take both away.
 */
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game385;

/// <summary>
/// At the campsite, a star on a map shows where somebody hides, and the child finds the photo of that place.
/// </summary>
public sealed class Game385Scene()
    : ChallengeScene(385, Setting.Campsite.Without("balloon"), new PositionWords(level: 3))
{
    private const float Rope = 3.45f;
    private static readonly Vector2 MapPlace = new(-1.2f, 1.7f);
    private static readonly Vector2 CardPlace = new(3.5f, 2.4f);
    private static readonly Thing[] Hiders =
    [
        Pictures.Raccoon,
        Pictures.Rabbit,
        Pictures.Squirrel,
        Pictures.Frog,
        Pictures.Fox,
    ];

    public override Sprite Icon => Pictures.Map;

    protected override Line Story =>
        new("The star on my map shows each hiding place!", "¡La estrella de mi mapa muestra cada escondite!");

    /// <summary>
    /// A set of rounds has one hider, so this asks for a whole set about the challenge's own hider
    /// and keeps the round at the same position. The challenge counts from 1: number 3 takes the
    /// third round of the squirrel's set.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        new PositionWords(Lesson.Level, Hiders[challenge - 1]).Rounds(Language, Hiders.Length, Number)[challenge - 1];

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Reunites(Hiders.Select(hider => hider.Sprite.ToScale()), level: -3.2f, size: 2.1f, isToScale: true);
        stage.OwnSubjects();
        stage.Line(Rope);
        stage.Prop(ReadingAMap.Paper, MapPlace, size: 6.2f, order: -2).Scale = new Vector2(1, 1.55f);
        foreach (var side in (int[])[-2, 2])
            stage.Prop(WashingDayArt.Peg, new Vector2(MapPlace.X + side, Rope));
        // One picture for each round, in the order of the rounds, because the controller looks
        // them up by ChallengeId - 1. The star takes the place of the subject in the right
        // answer's position.
        var maps = stage.Each(round =>
            ((Position)round.Lesson.Right[0].Value).Showing(Pictures.Star).Fitted(4.6f, 3.1f)
        );
        var card = stage.Prop(Cards.Blank(), CardPlace).Pegged().Hidden();
        var game = stage.Controller(
            new Game_385_ChallengeController
            {
                card = card,
                particleEffect = Fx
                    .Twinkle.CreateHidden(new SceneObject("Place of the card") { Position = CardPlace })
                    .Owner,
                cardInAudio = Sounds.SlideUp,
                cardOutAudio = Sounds.SlideDown,
                mapSprite = maps,
                referenceSprite = stage.Prop(maps[0], MapPlace),
            }
        );
        stage.Options(
            new()
            {
                On = Cards.Blank(Hue.Brown, 300, 300),
                Size = new(3),
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        // At the end the photos hang where the map was.
        var found = new SceneObject("Photos");
        stage.Line(Rope).Reparent(found);
        foreach (var round in stage.Rounds)
            stage.Prop(round.Answer, new Vector2(stage.InRow(round, 1.9f), Rope - 0.9f), size: 1.75f, found).Pegged();
        stage.Ending.Before.Show(found.Hidden());
        // The clip's name is the trigger that the controller's OnWrong sets. The last key is back
        // at 0, so that a photo ends upright.
        var wiggle = new AnimationClip(Game_385_ChallengeController.Wiggle, 0.6f).Rotate(
            "",
            (0, 0),
            (0.15f, 6),
            (0.4f, -6),
            (0.6f, 0)
        );
        stage.Rounds[0].Options.ForEach(option => option.Object.Animated(null, wiggle));

        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => card.Picture().Sprite = Cards.Picture(Hiders[round.Index], Hue.At(round.Index)));
            round.Question.Before.Signal(game.ActivateGameobject).Play(card, Motions.PopIn).Wait(0.5);
            round.Correct.Before.Signal(game.ActivateParticleEffect).Play(card, Motions.Hop);
            // The first signal also plays the sound of the card going out, so it comes before the
            // puff that covers the card's disappearance.
            round
                .Solved.After.Signal(game.DeactivateParticleEffect)
                .Effect(Fx.Poof, card, 1.5f)
                .Signal(game.DeactivateGameobject)
                .Wait(0.3);
        }
    }
}
