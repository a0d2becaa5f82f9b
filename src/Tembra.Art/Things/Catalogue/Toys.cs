/*
 * Adds toys, sports gear and prizes to Pictures. Where a posture is passed, it tells how the
 * picture rests, such as a balloon in the air or a flag upright.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Ball = new(Topic.Toys, "ball", "la pelota");
    /// <summary>
    /// El globo is also the start of Globe's Spanish name, el globo terráqueo, so the two should be
    /// compared whole.
    /// </summary>
    public static readonly Thing Balloon = new(Topic.Toys, "balloon", "el globo", Posture.Floats);
    public static readonly Thing Baseball = new(Topic.Toys, "baseball", "la pelota de béisbol");
    public static readonly Thing Basketball = new(Topic.Toys, "basketball", "la pelota de básquetbol");
    public static readonly Thing Block = new(Topic.Toys, "block", "el bloque");
    public static readonly Thing Bubbles = new(Topic.Toys, "some bubbles", "las burbujas", Posture.Floats);
    /// <summary>
    /// Uses "dice" for one as well as for many, although the field is called Die. The repeated word
    /// keeps the plural from gaining another s.
    /// </summary>
    public static readonly Thing Die = new(Topic.Toys, "dice/dice", "el dado");
    public static readonly Thing Doll = new(Topic.Toys, "doll", "la muñeca");
    public static readonly Thing Flag = new(Topic.Toys, "flag", "la bandera", Posture.Stands);
    public static readonly Thing Football = new(Topic.Toys, "football", "el balón de fútbol americano");
    public static readonly Thing Gift = new(Topic.Toys, "gift", "el regalo");
    public static readonly Thing Kite = new(Topic.Toys, "kite", "el papalote");
    public static readonly Thing Medal = new(Topic.Toys, "medal", "la medalla");
    public static readonly Thing PuzzlePiece = new(Topic.Toys, "puzzle piece", "la pieza de rompecabezas");
    /// <summary>
    /// A loanword with the plural robots, not the es that a Spanish word ending in t would be
    /// given.
    /// </summary>
    public static readonly Thing Robot = new(Topic.Toys, "robot", "el robot/robots");
    public static readonly Thing Skate = new(Topic.Toys, "skate", "el patín");
    public static readonly Thing Skateboard = new(Topic.Toys, "skateboard", "la patineta");
    public static readonly Thing Slide = new(Topic.Toys, "slide", "la resbaladilla");
    /// <summary>
    /// Plain el balón means the soccer ball here; Football needs the longer phrase to differ from
    /// it.
    /// </summary>
    public static readonly Thing SoccerBall = new(Topic.Toys, "soccer ball", "el balón");
    public static readonly Thing TeddyBear = new(Topic.Toys, "teddy bear", "el osito");
    public static readonly Thing Ticket = new(Topic.Toys, "ticket", "el boleto");
    public static readonly Thing Trophy = new(Topic.Toys, "trophy", "el trofeo");
    public static readonly Thing Yoyo = new(Topic.Toys, "yo-yo", "el yoyo");
}
