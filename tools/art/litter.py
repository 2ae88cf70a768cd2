"""Small things that lie on a floor and stop nobody. They keep to the colours of the floor, so that feet and shots stand out.
The folder says where a thing may lie: Open, Walls (beside one) or Corners (hung into the upper left corner of a room)."""
import random
from forge import *
from tiles import ENV
LINE='#352C52'; BONE='#A9A0A4'; STRAW=('#97875F','#84754F','#A99A70')
def L(name,w=1,h=1): return Svg(f'litter/{name}.svg',(-64,64-128*h,128*w,128*h))
def straw(s,r,x,y,rx,ry,count):
    s.p(el(x,y,rx,ry),SHADE,o=.2)
    for _ in range(count):
        a,d=r.uniform(0,math.tau),r.random()**.6; u,v,t=x+math.cos(a)*d*rx,y+math.sin(a)*d*ry,r.uniform(-.7,.7)+(math.pi if r.random()<.5 else 0)
        k=r.uniform(12,24); s.p(f'M{n(u-math.cos(t)*k)} {n(v-math.sin(t)*k)}Q{n(u)} {n(v-r.uniform(-5,5))} {n(u+math.cos(t)*k)} {n(v+math.sin(t)*k)}','none',r.choice(STRAW),4)
def bone(s,x,y,k,turn):
    s.grp(f'transform="translate({x} {y}) rotate({turn}) scale({k})"'); s.f('M-20 -4C-24 -14 -36 -8 -32 0C-36 8 -24 14 -20 4H20C24 14 36 8 32 0C36 -8 24 -14 20 -4Z',BONE,2,1,4,inkc=LINE); s.ind-=1; s.w('</g>')
def stones(name,e,places):
    s=L(name)
    for x,y,w,c in places: s.p(el(x,y+w*.45,w*1.15,w*.4),SHADE,o=.28); s.f(f'M{n(x-w)} {n(y+w*.4)}L{n(x-w*.7)} {n(y-w*.5)}L{n(x+w*.2)} {n(y-w*.8)}L{n(x+w)} {n(y-w*.2)}L{n(x+w*.8)} {n(y+w*.5)}Z',mix(e['brick'],e['floor'],c),3,1.5,3.2,inkc=LINE)
    s.save()
def crack(name,e,rays):
    s=L(name); lo,hi=mix(e['floor'],'#0E0620',.46),mix(e['floor'],'#FFFFFF',.2)
    for d in rays: s.p(d,'none',hi,2.5,.4,extra='transform="translate(2 3)"'); s.p(d,'none',lo,3.6,.85)
    s.save()
def rug(name,cells,c,band,trim):
    s=L(name,cells,3); x0,y0,w,h=-40,-296,128*cells-48,336
    for y in range(y0+8,y0+h-4,14): s.p(f'M{x0-12} {y}h14M{x0+w-2} {y}h14','none',trim,4,.8)
    s.p(rr(x0+3,y0+6,w,h,6),SHADE,o=.35); s.f(rr(x0,y0,w,h,6),band,0,2,4,inkc=LINE); s.p(rr(x0+16,y0+16,w-32,h-32,4),c,trim,5); s.p(rr(x0+34,y0+34,w-68,h-68,3),'none',trim,2.5,.6)
    X,Y=x0+w/2,y0+h/2; s.p(pg(X-118,Y,X,Y-84,X+118,Y,X,Y+84),band,trim,4); s.p(pg(X-66,Y,X,Y-48,X+66,Y,X,Y+48),c,trim,3); s.p(pg(X-22,Y,X,Y-16,X+22,Y,X,Y+16),trim)
    for u in (-1,1):
        for v in (-1,1): a,b=X+u*(w/2-66),Y+v*(h/2-60); s.p(pg(a-20,b,a,b-15,a+20,b,a,b+15),band,trim,3)
    s.p(f'M{x0+w*.16} {y0+h}L{x0+w*.3} {y0}H{x0+w*.42}L{x0+w*.28} {y0+h}Z','#FFFFFF',o=.035); s.save()
def castle():
    e=ENV['Castle']; lo=mix(e['floor'],'#0E0620',.46); r=random.Random(5)
    stones('Walls/Pebbles_1',e,((-26,14,15,.5),(8,24,10,.7),(2,-2,18,.35),(34,10,8,.6),(-44,30,6,.3))); stones('Walls/Pebbles_2',e,((-10,8,20,.45),(22,20,12,.7),(-36,22,8,.6),(14,-14,8,.5)))
    s=L('Walls/Straw'); straw(s,r,0,8,40,22,26); s.save()
    s=L('Walls/Bones'); s.p(el(2,18,42,13),SHADE,o=.25); bone(s,-10,6,.8,-24); bone(s,10,18,.9,16); bone(s,26,-4,.55,60); s.save()
    s=L('Walls/Boards'); s.p(el(0,16,48,14),SHADE,o=.25)
    for x,y,t,w in ((-8,10,-14,40),(12,4,22,32)): s.grp(f'transform="translate({x} {y}) rotate({t})"'); s.f(f'M{-w} -8L{w-8} -8L{w} 0L{w-10} 8H{-w+6}L{-w-4} 2Z','#7F6458',3,2,3.6,inkc=LINE); s.p(f'M{-w+8} 0H{w-14}','none','#5E463F',2.5); s.ind-=1; s.w('</g>')
    s.save()
    s=L('Walls/Moss'); [s.p(f'M{x} {y}q4 -13 11 -6q6 -15 14 -5q9 -11 14 2q10 -5 12 9Z',c,LINE,2.5,.9) for x,y,c in ((-30,10,'#5F8264'),(-2,24,'#6C8E68'))]; s.save()
    s=L('Open/Puddle'); s.p('M-46 6C-50 -14 -22 -24 -4 -18C14 -30 46 -22 48 -2C52 16 26 24 6 20C-14 30 -42 24 -46 6Z','#4C5482',lo,3,.85); s.p('M-30 -2C-24 -12 -8 -14 2 -11M18 -14C30 -14 38 -8 38 -2','none','#A4B0DA',3.5,.6); s.p('M-20 12C-8 16 4 15 12 11','none','#A4B0DA',2.5,.35); s.save()
    s=L('Open/Drain'); s.f(rr(-38,-34,76,68,8),mix(e['floor'],'#FFFFFF',.08),3,2,3.6,inkc=LINE); s.p(rr(-27,-24,54,48,4),'#221A38',LINE,3.6); s.p('M-16 -22V22M-5 -22V22M6 -22V22M17 -22V22','none','#666E90',5,cap='butt'); s.p('M-25 0H25','none','#7A82A4',5,cap='butt'); s.save()
    s=L('Open/Scratches'); [s.p(f'M{x-18} {-30+k*3}Q{x+2} {-6+k*2} {x+10} {30-k*4}Q{x-6} {-2+k*2} {x-18} {-30+k*3}Z',lo,lo,2,.8) for k,x in enumerate((-20,0,20))]; s.save()
    crack('Open/Crack_1',e,('M-4 2L-22 -12L-30 -30L-48 -38','M-4 2L16 -10L22 -30L40 -46','M-4 2L4 22L-6 38L2 54','M16 -10L38 -4L52 6','M-22 -12L-44 -4L-54 10','M4 22L26 30'))
    crack('Open/Crack_2',e,('M-50 16L-28 8L-14 16L6 2L24 8L50 -8','M-14 16L-10 36L-20 50','M6 2L0 -18L10 -36','M24 8L34 26'))
    s=Svg('litter/Corners/Cobweb.svg',(-136,-328,128,128)); s.grp('transform="translate(-64 -256)"'); W='#C3C6E0'
    s.p('M-64 -64L40 -52M-64 -64L14 -10M-64 -64L-22 22M-64 -64L-54 44','none',W,2.6,.5)
    for k in (.34,.6,.86): p=[(-64+(x+64)*k,-64+(y+64)*k) for x,y in ((40,-52),(14,-10),(-22,22),(-54,44))]; s.p(f'M{n(p[0][0])} {n(p[0][1])}'+''.join(f'Q{n((a[0]+b[0])/2-9*k)} {n((a[1]+b[1])/2-9*k)} {n(b[0])} {n(b[1])}' for a,b in zip(p,p[1:])),'none',W,2.4,.5)
    s.ind-=1; s.w('</g>'); s.save()
    rug('Rug_1',4,'#66405F','#4C3658','#9A8468'); rug('Rug_2',5,'#465082','#39406C','#8E8CA6')
    s=L('Crest',4,4); X,Y,hi=192,-192,mix(e['floor'],'#FFFFFF',.2)
    s.p(el(X,Y,232),mix(e['floor'],e['joint'],.45),lo,5); s.p(el(X,Y,216),e['floorB'],lo,4); s.p(el(X,Y,158),mix(e['floorB'],e['joint'],.3),lo,4)
    for k in range(16): a=k*math.tau/16; s.l(f'M{n(X+162*math.cos(a))} {n(Y+162*math.sin(a))}L{n(X+212*math.cos(a))} {n(Y+212*math.sin(a))}',4,lo)
    for k in range(8):
        a,b,c,t=[k*math.tau/8+d for d in (0,math.tau/16,-math.tau/16,0)]; R=150 if k%2==0 else 104
        for d,col in ((b,mix(e['floor'],e['joint'],.15)),(c,mix(e['floor'],'#FFFFFF',.1))): s.p(pg(X,Y,X+R*math.cos(a),Y+R*math.sin(a),X+44*math.cos(d),Y+44*math.sin(d)),col,lo,3)
    s.p(el(X,Y,20),e['joint'],lo,4); s.p(f'M{X-216} {Y}A216 216 0 0 1 {X} {Y-216}','none',hi,3,.35)
    for d in ('M254 -364L240 -340L254 -326L236 -304','M84 -84L98 -106L92 -124L114 -142'): s.l(d,4,lo)
    s.save()
    s=L('Straw_bed',2,2); straw(s,r,64,-60,92,66,120); bone(s,100,-40,.8,-20); bone(s,30,-84,.7,40); s.save()
if __name__=='__main__': castle()
